namespace Tovana.Contents.Logic.LM407;

/// <summary>One winter evening Santa goes from house to house, through five different places.</summary>
public sealed class LM407Scene : DeliveryScene
{
    private const float Apart = 52;

    private static readonly Vector2[] s_dots = [new(-Apart, Apart), new(Apart, Apart), new(-Apart, -Apart), new(Apart, -Apart)];
    private static readonly DotBoardLook s_look = new(Size: 46, Reach: 64, Width: 13, Order: 60);

    private static (Backdrop Where, HouseLook House, SkeletonData Friend, Color Gift, int[] Way, string Look, string Question, string Told)[] Visits =>
    [
        (Backdrops.SnowField.At(Daytime.Evening), new(Color.Rgb(0xFFF0CF), Colors.Blue, Colors.Red, HouseLook.Gable), Cast.Vovev, Colors.Red, [0, 1],
            LM407_SoundKey.look_0, LM407_SoundKey.ask_0, LM407_SoundKey.told_0),
        (Backdrops.Park.In(Season.Winter).At(Daytime.Evening), new(Color.Rgb(0xF8C9B4), Colors.Green, Colors.Blue, HouseLook.Dome), Cast.Dodu, Colors.Yellow, [1, 3],
            LM407_SoundKey.look_1, LM407_SoundKey.ask_1, LM407_SoundKey.told_1),
        (Backdrops.Mountainside.In(Season.Winter).At(Daytime.Evening), new(Color.Rgb(0xD9A878), Colors.Red, Colors.Green, HouseLook.Barn), Cast.Rudov, Colors.Red, [0, 1, 3],
            LM407_SoundKey.look_2, LM407_SoundKey.ask_2, LM407_SoundKey.told_2),
        (Backdrops.Pasture.In(Season.Winter).At(Daytime.Night), new(Color.Rgb(0xBFE0D6), Colors.Purple, Colors.Orange, HouseLook.Gable), Cast.Ziri, Colors.Yellow, [0, 2, 3],
            LM407_SoundKey.look_3, LM407_SoundKey.ask_3, LM407_SoundKey.told_3),
        (Backdrops.Castle.In(Season.Winter).At(Daytime.Night), new(Color.Rgb(0xF9D5E8), Colors.Orange, Colors.Purple, HouseLook.Dome), Cast.Vezo, Colors.Red, [0, 1, 3, 2],
            LM407_SoundKey.look_4, LM407_SoundKey.ask_4, LM407_SoundKey.told_4),
    ];

    protected override void Build()
    {
        var scene = BeginRound(LM407_SoundKey.narr_0);
        foreach (var visit in Visits)
        {
            var house = AddHouse(scene.Share, visit.Where, visit.House, visit.Friend, visit.Gift);
            scene.Stage<LM407_Stage>(stage =>
            {
                stage.Node.Position = house.doorLockPanel.Position;
                (stage.currentHouse, stage.way) = (house, visit.Way);
                stage.dots = DotBoard.Add(stage.Node, s_dots, s_look);
                (stage.look, stage.question, stage.told) = (visit.Look, visit.Question, visit.Told);
            });
        }
    }
}

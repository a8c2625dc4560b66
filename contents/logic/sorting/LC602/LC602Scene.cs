namespace Tovana.Contents.Logic.LC602;

/// <summary>Cans that are hungry for things of their colour, from two plain colours up to light and dark ones.</summary>
public class LC602Scene : Lecture
{
    private const float Ground = -270, ThingHeight = 180, ThingsAt = -420, ThingsApart = 205;

    /// <summary>They have to fit on a narrow screen; where there are only a few, they are larger.</summary>
    private const float CansWidth = 1360, Size = 1.15f, Larger = 1.4f;

    private static readonly CanColour s_darkRed = new(Colors.Red.Darker(0.3f), LC602_SoundKey.dark_red), s_darkBlue = new(Colors.Blue.Darker(0.3f), LC602_SoundKey.dark_blue);

    protected virtual IReadOnlyList<CanRound> Rounds =>
    [
        new(Backdrops.Street, LC602_SoundKey.hi_0, LC602_SoundKey.question_0, LC602_SoundKey.smile_0, [CanColour.Yellow, CanColour.Blue], "bucket", "book", "backpack", "teapot"),
        new(Backdrops.Pasture.In(Season.Autumn), LC602_SoundKey.hi_1, LC602_SoundKey.question_1, LC602_SoundKey.smile_1, [CanColour.Red, CanColour.Green], "balloon", "teapot", "book", "umbrella", "bucket"),
        new(Backdrops.Kitchen, LC602_SoundKey.hi_2, LC602_SoundKey.question_2, LC602_SoundKey.smile_2, [CanColour.Orange, CanColour.Purple, CanColour.Blue], "teapot", "bucket", "umbrella", "backpack", "book", "t-shirt"),
        new(Backdrops.Playground, LC602_SoundKey.hi_3, LC602_SoundKey.question_3, LC602_SoundKey.smile_3, [CanColour.Yellow, CanColour.Red, CanColour.Purple, CanColour.Green], "backpack", "balloon", "bucket", "umbrella", "book", "t-shirt"),
        new(Backdrops.Street.At(Daytime.Evening), LC602_SoundKey.hi_4, LC602_SoundKey.question_4, LC602_SoundKey.smile_4, [CanColour.Red.BesideItsShade, s_darkRed, CanColour.Blue.BesideItsShade, s_darkBlue], "bucket", "bucket", "book", "book", "t-shirt", "t-shirt"),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE3A8));
        foreach (var round in Rounds)
            scene.Stage<LC602_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.hi, stage.question, stage.smile) = (round.Hi, round.Question, round.Smile);
                var things = round.Things.Zip(Arrange.Row(round.Things.Length, ThingsApart), (name, at) => (Name: name, At: at)).Index().ToLookup(thing => thing.Index % round.Cans.Length, static thing => thing.Item);
                foreach (var (i, at) in Arrange.Row(round.Cans.Length, CansWidth / round.Cans.Length).Index())
                {
                    var (color, wrong) = round.Cans[i];
                    stage.AddPlace(ColourCan.Add(stage.Node, color, new(at.X, Ground), round.Cans.Length > 3 ? Size : Larger, order: 10 + i), wrong,
                        [.. things[i].Select(thing => stage.Node.Picture(Pictures.Get(thing.Name).Tint(color), new(thing.At.X, ThingsAt), ThingHeight, order: 40).Node)]);
                }
                stage.useShuffle = true;
            });
    }
}

using Tovana.Contents.Logic.LD410.Script;
using Tovana.Modules.Doorways;

namespace Tovana.Contents.Logic.LD410;

/// <summary>Four friends share a bathroom, from the morning to the night. Each has things of its own colour.</summary>
public sealed class LD410Scene : Lecture
{
    private const float ThingHeight = 150, Apart = 175, DoorHeight = 350;

    /// <summary>The first colour is the friend's own, and there is a reason against each of the others.</summary>
    private static readonly (Daytime When, SkeletonData Friend, Func<Color, Picture> Thing, Color[] Colors, Washing Washing, string Hi, string Look, string[] WhyNot, string Smile)[] s_rounds =
    [
        (Daytime.Day, Cast.Bimo, static color => Pictures.Get("toothbrush").Tint(color), [Colors.Red, Colors.Blue, Colors.Green],
            new("brush", "mouth", LD410_SoundKey.brushteeth), LD410_SoundKey.hi_0, LD410_SoundKey.look_0, [LD410_SoundKey.blue_0, LD410_SoundKey.green_0], LD410_SoundKey.smile_0),
        (Daytime.Day, Cast.Vezez, static color => Pictures.Get("lotion bottle").Tint(color), [Colors.Purple, Colors.Yellow, Colors.Green],
            new("brush", "head", LD410_SoundKey.shampoo), LD410_SoundKey.hi_1, LD410_SoundKey.look_1, [LD410_SoundKey.yellow_1, LD410_SoundKey.green_1], LD410_SoundKey.smile_1),
        (Daytime.Evening, Cast.Dodu, static color => Pictures.Get("soap").Tint(color), [Colors.Green, Colors.Pink, Colors.Blue],
            new("clear", "hand", LD410_SoundKey.soap), LD410_SoundKey.hi_2, LD410_SoundKey.look_2, [LD410_SoundKey.pink_2, LD410_SoundKey.blue_2], LD410_SoundKey.smile_2),
        (Daytime.Night, Cast.Vovev, static color => Things.Towel(color), [Colors.Orange, Colors.Blue, Colors.Pink],
            new("brush", null, LD410_SoundKey.towel), LD410_SoundKey.hi_3, LD410_SoundKey.look_3, [LD410_SoundKey.blue_3, LD410_SoundKey.pink_3], LD410_SoundKey.smile_3),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCFEFF5));
        foreach (var round in s_rounds)
            scene.Stage<LD410_Stage>(stage =>
            {
                var bathroom = Backdrops.Bathroom.At(round.When);
                bathroom.AddTo(stage.Node);
                stage.door = Doorway.AddDoor(stage.Node, new(130, -236), DoorHeight, Colors.Orange, order: 5);
                Picture[] things = [.. round.Colors.Select(round.Thing)];
                stage.Ask(round.Friend, new(-300, -400), things[0], new(-450, 270), 190);
                stage.LayOut(things, round.WhyNot, new(0, bathroom.Where(Place.Shelf).Bottom), Apart, ThingHeight);
                stage.Washing = round.Washing;
                (stage.hi, stage.look, stage.smile) = (round.Hi, round.Look, round.Smile);
                (stage.othersStay, stage.goalScale) = (true, 0.8f);
            });
    }
}

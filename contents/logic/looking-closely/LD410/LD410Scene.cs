namespace Tovana.Contents.Logic.LD410;

/// <summary>Four friends share a bathroom, from the morning to the night. Each has things of its own: in its colour, its shape or its pattern.</summary>
[SoundsOf(typeof(OnlyShown))]
public sealed class LD410Scene : Lecture
{
    /// <summary>How high things are on the shelf and in a hand, and where the feet stand below the shower.</summary>
    internal const float ThingHeight = 150, Tray = -335;

    private const float Apart = 160, DoorHeight = 560, GlassHeight = 95, GlassAside = 42, ShowerX = -590, ShowerTop = 300;

    private static readonly Vector2 s_door = new(560, -236), s_feet = new(250, -400), s_bubble = new(245, 280);

    private static readonly Round[] s_rounds =
    [
        new(Daytime.Day, Cast.Bimo, static () => [.. new[] { Colors.Red, Colors.Blue, Colors.Green }.Select(Pictures.Get("toothbrush").Tint)],
            [Brush, Brush, Brush], null,
            LD410_SoundKey.hi_0, LD410_SoundKey.look_0, [LD410_SoundKey.blue_0, LD410_SoundKey.green_0], LD410_SoundKey.smile_0),
        new(Daytime.Day, Cast.Vezez, static () => [.. new[] { Colors.Purple, Colors.Yellow, Colors.Green }.Select(Pictures.Get("lotion bottle").Tint)],
            [Foam, Foam, Foam], new(Things.Dirt(Color.Rgb(0xFBE9B0)), ("head", new(-30, 95), 80), ("head", new(50, 60), 64), ("torso", new(-40, 30), 70)),
            LD410_SoundKey.hi_1, LD410_SoundKey.look_1, [LD410_SoundKey.yellow_1, LD410_SoundKey.green_1], LD410_SoundKey.smile_1),
        new(Daytime.Evening, Cast.Dodu, static () => [Soap.Flower, Soap.Star, Soap.Heart],
            [new("clear", "hand", LD410_SoundKey.soap), new("clear", "hand", LD410_SoundKey.soap), Dry with { Thing = Things.Towel(Colors.Green) }],
            new(Things.Dirt(), ("hand", default, 72), ("handL", default, 72), ("torso", new(20, 40), 80)),
            LD410_SoundKey.hi_2, LD410_SoundKey.look_2, [LD410_SoundKey.star_2, LD410_SoundKey.heart_2], LD410_SoundKey.smile_2),
        new(Daytime.Night, Cast.Vovev, static () => [.. new[] { ShapePattern.Dots, ShapePattern.Stripes, ShapePattern.Zigzag }.Select(static pattern => Things.Towel(Colors.Orange, pattern))],
            [Dry, Dry, Dry], new(Pictures.Get("droplet"), ("head", new(-46, 105), 44), ("head", new(50, 70), 36), ("torso", new(-14, 50), 34), ("torso", new(30, 14), 30), ("hand", new(8, -20), 34)),
            LD410_SoundKey.hi_3, LD410_SoundKey.look_3, [LD410_SoundKey.stripes_3, LD410_SoundKey.zigzag_3], LD410_SoundKey.smile_3),
    ];

    /// <summary>In these the toothbrushes stand.</summary>
    private static readonly Picture s_glass = Things.Glass();

    private static Washing Brush => new("brush", "mouth", LD410_SoundKey.brushteeth);

    private static Washing Foam => new("brush", "head", LD410_SoundKey.shampoo);

    private static Washing Dry => new("brush", null, LD410_SoundKey.towel);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCFEFF5));
        foreach (var round in s_rounds)
            scene.Stage<LD410_Stage>(stage =>
            {
                var room = Backdrops.ShowerRoom.At(round.When);
                room.AddTo(stage.Node);
                stage.door = Doorway.AddDoor(stage.Node, s_door, DoorHeight, Colors.Orange, order: 5);
                var things = round.Things();
                stage.Ask(round.Friend, s_feet, things[0], s_bubble, 170);
                var shelf = new Vector2(room.Where(Place.Shelf).Center.X, room.Where(Place.Shelf).Bottom);
                stage.LayOut(things, round.WhyNot, shelf, Apart, ThingHeight);
                if (round == s_rounds[0])
                    foreach (var at in Arrange.Row(things.Length, Apart))
                        stage.Node.Picture(s_glass, s_glass.Standing(shelf + at + new Vector2(GlassAside, 0), GlassHeight), GlassHeight, order: 60);
                (stage.Washing, stage.Spots) = (round.Washing, round.Spots);
                (stage.hi, stage.look, stage.smile) = (round.Hi, round.Look, round.Smile);
                (stage.sparkles, stage.goalScale) = (true, 0.8f);
                if (round == s_rounds[^1])
                {
                    stage.water = stage.Node.Effect(Particles.Shower(130, ShowerTop - Tray) with { Rate = 70 }, at: new(ShowerX, ShowerTop), order: 40);
                    stage.splash = LD410_SoundKey.splash_3;
                }
            });
    }

    /// <param name="Things">The first one is the friend's own, and there is a reason against each of the others.</param>
    /// <param name="Spots">What is to be seen on the friend until it is clean or dry.</param>
    private sealed record Round(
        Daytime When, SkeletonData Friend, Func<Picture[]> Things, Washing[] Washing, Spots? Spots, string Hi, string Look, string[] WhyNot, string Smile);
}

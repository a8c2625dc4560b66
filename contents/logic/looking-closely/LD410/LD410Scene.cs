namespace Tovana.Contents.Logic.LD410;

/// <summary>Vezez gets clean, from the morning to the night. For each thing that he does next he needs another one.</summary>
public sealed class LD410Scene : Lecture
{
    /// <summary>How high things are on the shelf and in a hand, and where the feet stand below the shower.</summary>
    internal const float ThingHeight = 150, Tray = -335;

    private const float Apart = 160, DoorHeight = 560, GlassHeight = 95, GlassAside = 42, ShowerX = -590, ShowerTop = 300;

    private static readonly Vector2 s_door = new(560, -236), s_feet = new(250, -400);

    private static readonly Picture s_toothbrush = Pictures.Get("toothbrush").Tint(Colors.Red), s_shampoo = Pictures.Get("lotion bottle").Tint(Colors.Purple),
        s_soap = Pictures.Get("soap"), s_towel = Things.Towel(Colors.Orange, ShapePattern.Dots);

    private static readonly Round[] s_rounds =
    [
        new(Daytime.Day, [s_toothbrush, s_shampoo, s_towel], [Brush, Brush, Brush], null,
            LD410_SoundKey.hi_0, LD410_SoundKey.look_0, [LD410_SoundKey.shampoo_0, LD410_SoundKey.towel_0], LD410_SoundKey.smile_0),
        new(Daytime.Day, [s_shampoo, s_toothbrush, s_towel], [Foam, Foam, Foam],
            new(Things.Dirt(Color.Rgb(0xFBE9B0)), ("head", new(-30, 95), 80), ("head", new(50, 60), 64), ("torso", new(-40, 30), 70)),
            LD410_SoundKey.hi_1, LD410_SoundKey.look_1, [LD410_SoundKey.toothbrush_1, LD410_SoundKey.towel_1], LD410_SoundKey.smile_1),
        new(Daytime.Evening, [s_soap, s_toothbrush, s_towel],
            [new("clear", "hand", LD410_SoundKey.soap), new("clear", "hand", LD410_SoundKey.soap), Dry with { Thing = s_towel }],
            new(Things.Dirt(), ("hand", default, 72), ("handL", default, 72), ("torso", new(20, 40), 80)),
            LD410_SoundKey.hi_2, LD410_SoundKey.look_2, [LD410_SoundKey.toothbrush_2, LD410_SoundKey.towel_2], LD410_SoundKey.smile_2),
        new(Daytime.Night, [s_towel, s_toothbrush, s_soap],
            [Dry, Dry, Dry], new(Pictures.Get("droplet"), ("head", new(-46, 105), 44), ("head", new(50, 70), 36), ("torso", new(-14, 50), 34), ("torso", new(30, 14), 30), ("hand", new(8, -20), 34)),
            LD410_SoundKey.hi_3, LD410_SoundKey.look_3, [LD410_SoundKey.toothbrush_3, LD410_SoundKey.soap_3], LD410_SoundKey.smile_3),
    ];

    /// <summary>In it the toothbrush stands.</summary>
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
                stage.Ask(Cast.Vezez, s_feet);
                var shelf = new Vector2(room.Where(Place.Shelf).Center.X, room.Where(Place.Shelf).Bottom);
                stage.LayOut(round.Things, round.WhyNot, shelf, Apart, ThingHeight);
                var brushAt = shelf with { X = stage.choices[Array.IndexOf(round.Things, s_toothbrush)].LocalPosition.X + GlassAside };
                stage.Node.Picture(s_glass, s_glass.Standing(brushAt, GlassHeight), GlassHeight, order: 60);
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

    /// <param name="Things">The first one is needed next, and there is a reason against each of the others.</param>
    /// <param name="Spots">What is to be seen on him until he is clean or dry.</param>
    private sealed record Round(Daytime When, Picture[] Things, Washing[] Washing, Spots? Spots, string Hi, string Look, string[] WhyNot, string Smile);
}

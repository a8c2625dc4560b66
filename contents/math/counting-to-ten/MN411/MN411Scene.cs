using Tovana.Contents.Math.MN411.Scripts;

namespace Tovana.Contents.Math.MN411;

/// <summary>Four rooms in which toys sleep: six, and then seven.</summary>
public sealed class MN411Scene : Lecture
{
    private const float ToyHeight = 250, ToyWidth = 300, Cord = 300;

    private static readonly Color s_red = Color.Rgb(0xE8503A);

    /// <summary>The number of those who are awake is written on the wall, or on the board in white.</summary>
    private static readonly (Backdrop Room, Color Number, string[] Toys)[] s_rooms =
    [
        (Backdrops.ToyRoom, s_red, ["robot", "dinosaur", "dog", "turtle", "cat", "panda"]),
        (Backdrops.Room, s_red, ["rabbit", "duck", "lion", "mouse", "elephant", "penguin"]),
        (Backdrops.Classroom, Color.White, ["frog", "bear", "chick", "zebra", "pig", "owl", "tiger"]),
        (Backdrops.DressingRoom, s_red, ["sheep", "snowman", "wolf", "chicken", "cow", "squid", "horse"]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MN411_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x3A3566));
        scene.Share.mirrorball = scene.Share.Node.Picture(Pictures.Get("mirror-ball"), new(0, 700), 210, order: 60).Node;
        scene.Share.mirrorball.Picture(s_cord, new(0, 95 + (Cord / 2)), Cord, order: 59);
        scene.Share.particleToyOn = scene.Share.Node.Effect(Particles.Sparkle, order: 10);
        scene.Share.particleStageClear = scene.Share.Node.Effect(Particles.Confetti, order: 20);
        foreach (var (room, number, toys) in s_rooms)
            scene.Stage<MN411_Stage>(stage =>
            {
                room.AddTo(stage.Node);
                stage.nightBG = new Node("night", stage.Node);
                room.At(Daytime.Night).AddTo(stage.nightBG);
                // Rooms with more toys have a golden one.
                stage.ballColor = toys.Length == 6 ? Color.White : Color.Rgb(0xFFC94D);
                stage.stageNum = stage.Node.Words("0", new(0, 130), 190, number, order: 50);
                var places = Arrange.Rows(toys.Length, 2, new(330, 225));
                stage.toys = [.. toys.Select((toy, i) => Toy(stage.Node, toy, places[i] - new Vector2(0, 355), order: 10 + (i * 2)))];
            });
    }

    private static MN411_Toy Toy(Node stage, string name, Vector2 at, int order)
    {
        var figure = Animals.Names.Contains(name) ? Animals.Get(name) : Guests.Get(name);
        var renderer = stage.Figure(figure, at, MathF.Min(ToyHeight / figure.Bounds.Height, ToyWidth / figure.Bounds.Width), order);
        return renderer.Node.Add<MN411_Toy>(toy =>
        {
            toy.anim = renderer;
            toy.sleepEffect = renderer.Node.Picture(Pictures.Get("zzz"), new(70, renderer.LocalBounds.Height * 0.9f), 90, order + 1).Node;
        });
    }

    private static readonly Picture s_cord = Picture.Draw("cord", 10, Cord, static p => p.Fill(Shape.Box(Rect.Around(default, new(8, Cord))), Colors.Ink));
}

namespace Tovana.Contents.Math.MS406;

/// <summary>A triangle on a walk, friends to draw for her, a bus for triangles, and three that are in halves.</summary>
[SoundsOf(typeof(TraceInput))]
public sealed class MS406Scene : Lecture
{
    private const float BusSize = 1.5f, RiderSize = 0.46f;

    /// <summary>All windows of the bus.</summary>
    private static readonly Rect s_windows = new(-230, 124, 366, 104);

    private static readonly Vector2[]
        s_even = [new(0, 160), new(-185, -150), new(185, -150)],
        s_wide = [new(0, 110), new(-215, -110), new(215, -110)],
        s_leaning = [new(-190, 165), new(-100, -150), new(185, -150)],
        s_upsideDown = [new(0, -155), new(-175, 150), new(175, 150)],
        s_lying = [new(-170, 100), new(-170, -100), new(170, -100), new(170, 100)],
        s_standing = [new(-100, 165), new(-100, -165), new(100, -165), new(100, 165)];

    private static readonly (Backdrop Where, Color Color, Vector2[] Corners, ShapePattern Pattern, string Opening, string Task, string Greeting, string Ending)[] s_drawings =
    [
        (Backdrops.Garden, Colors.Orange, s_even, ShapePattern.Dots, MS406_SoundKey.kr_ms406_na3_06, MS406_SoundKey.kr_ms406_na3_07, MS406_SoundKey.Drawn, ""),
        (Backdrops.Beach, Colors.Purple, s_wide, ShapePattern.Zigzag, "", MS406_SoundKey.WideTask, MS406_SoundKey.WideDrawn, ""),
        (Backdrops.Park.In(Season.Autumn), Colors.Blue, s_leaning, ShapePattern.Stripes, "", MS406_SoundKey.LeaningTask, MS406_SoundKey.LeaningDrawn, MS406_SoundKey.kr_ms406_na3_08),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFC9DC));
        scene.Stage<MS406_IntroStage>(static stage =>
        {
            Backdrops.Meadow.In(Season.Spring).AddTo(stage.Node);
            stage.shape = LivingShape.Add(stage.Node, ShapeFriend.WithCorners("triangle girl", Colors.Pink, s_even), new(0, -130), 1.6f, order: 10);
            stage.lights = ShapeLights.Add(stage.shape);
        });
        foreach (var drawing in s_drawings)
            scene.Stage<MS406_DrawStage>(stage =>
            {
                drawing.Where.AddTo(stage.Node);
                var friend = ShapeFriend.WithCorners($"triangle girl {drawing.Color}", drawing.Color, drawing.Corners) with { Pattern = drawing.Pattern };
                stage.shape = LivingShape.Add(stage.Node, friend, new(0, -400 - (friend.Outline.Bounds.Bottom * 1.8f)), 1.8f, order: 10);
                stage.TraceOutline();
                (stage.opening, stage.task, stage.greeting, stage.ending) = (drawing.Opening, drawing.Task, drawing.Greeting, drawing.Ending);
            });
        scene.Stage<MS406_CarStage>(AddBus);
        scene.Stage<MS406_PairStage>(AddHalves);
    }

    private static void AddBus(MS406_CarStage stage)
    {
        Backdrops.Street.In(Season.Summer).AddTo(stage.Node).Node.LocalPosition = new(0, Kerb.Lift, 0);
        Kerb.Add(stage.Node);
        stage.vehicle = stage.Node.Figure(Vehicles.Get("bus"), new(0, Kerb.Road), BusSize, order: 10);
        stage.places = [Seats.At(stage.vehicle, 4, s_windows)];
        ShapeFriend[] riders =
        [
            ShapeFriend.WithCorners("triangle", Colors.Green, s_upsideDown),
            ShapeFriend.WithCorners("rectangle", Colors.Blue, s_lying),
            ShapeFriend.WithCorners("triangle", Colors.Pink, s_even) with { Pattern = ShapePattern.Stripes },
            new("circle", Colors.Orange, Shape.Circle(150)),
            ShapeFriend.WithCorners("triangle", Colors.Purple, s_wide),
            ShapeFriend.WithCorners("rectangle", Colors.Red, s_standing) with { Pattern = ShapePattern.Dots },
            ShapeFriend.WithCorners("triangle", Colors.Blue, s_leaning) with { Pattern = ShapePattern.Zigzag },
        ];
        Seats.AddRiders(stage, riders, "triangle", Kerb.Pavement, RiderSize);
    }

    private static void AddHalves(MS406_PairStage stage)
    {
        PlayMat.Add(stage.Node, Color.Rgb(0xBFE6DC));
        PlayMat.AddHalves(stage, static edge => ShapeFriend.WithCorners($"triangle girl {edge}", Colors.Pink, s_even), -280, -400, 60, 500);
        (stage.task, stage.wrong) = (MS406_SoundKey.kr_ms406_na3_11, MS406_SoundKey.NoFit);
        stage.thanks = [MS406_SoundKey.Whole1, MS406_SoundKey.Whole2, MS406_SoundKey.Whole3];
    }
}

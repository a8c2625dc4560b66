namespace Tovana.Contents.Math.MS407;

/// <summary>A rectangle who is woken, friends to draw for him, an airplane for rectangles, and three that are in halves.</summary>
[SoundsOf(typeof(TraceInput))]
public sealed class MS407Scene : Lecture
{
    private const float PlaneSize = 1.8f, PlaneAt = -215, RiderSize = 0.42f;

    private static readonly Vector2[]
        s_lying = Corners(340, 210), s_tall = Corners(200, 330), s_long = Corners(440, 160), s_small = Corners(270, 170),
        s_triangle = [new(0, 150), new(-165, -140), new(165, -140)];

    private static readonly (Backdrop Where, Color Color, Vector2[] Corners, ShapePattern Pattern, string Opening, string Task, string Greeting, string Ending)[] s_drawings =
    [
        (Backdrops.FarmYard, Colors.Red, s_lying, ShapePattern.Stripes, MS407_SoundKey.kr_ms407_na3_06, MS407_SoundKey.kr_ms407_na3_07, MS407_SoundKey.Drawn, ""),
        (Backdrops.Castle, Colors.Green, s_tall, ShapePattern.Dots, "", MS407_SoundKey.TallTask, MS407_SoundKey.TallDrawn, ""),
        (Backdrops.Playground, Colors.Purple, s_long, ShapePattern.Zigzag, "", MS407_SoundKey.LongTask, MS407_SoundKey.LongDrawn, MS407_SoundKey.kr_ms407_na3_08),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        var cover = scene.CoversChanges<FadeStageGroupBase<StageBase>>(Color.Rgb(0xFFDDB0)).fader;
        scene.Stage<MS407_IntroStage>(static stage =>
        {
            Backdrops.Orchard.In(Season.Summer).AddTo(stage.Node);
            stage.shape = LivingShape.Add(stage.Node, ShapeFriend.WithCorners("rectangle boy", Colors.Orange, s_lying), new(0, -180), 1.8f, order: 10);
            stage.lights = ShapeLights.Add(stage.shape);
            stage.isAsleep = true;
        });
        foreach (var drawing in s_drawings)
            scene.Stage<MS407_DrawStage>(stage =>
            {
                drawing.Where.AddTo(stage.Node);
                var friend = ShapeFriend.WithCorners($"rectangle boy {drawing.Color}", drawing.Color, drawing.Corners) with { Pattern = drawing.Pattern };
                stage.shape = LivingShape.Add(stage.Node, friend, new(0, -400 - (friend.Outline.Bounds.Bottom * 1.8f)), 1.8f, order: 10);
                stage.TraceOutline();
                (stage.opening, stage.task, stage.greeting, stage.ending) = (drawing.Opening, drawing.Task, drawing.Greeting, drawing.Ending);
            });
        scene.Stage<MS407_AirplaneStage>(stage =>
        {
            AddAirplane(stage);
            stage.cover = cover;
        });
        scene.Stage<MS407_PairStage>(AddHalves);
    }

    private static Vector2[] Corners(float width, float height) => [new(-width / 2, height / 2), new(-width / 2, -height / 2), new(width / 2, -height / 2), new(width / 2, height / 2)];

    private static void AddAirplane(MS407_AirplaneStage stage)
    {
        Backdrops.Sky.AddTo(stage.Node);
        stage.ground = CloudBank.Add(stage.Node);
        stage.vehicle = stage.Node.Figure(Vehicles.Get("airplane"), new(0, PlaneAt), PlaneSize, order: 10);
        stage.places = [Seats.At(stage.vehicle, 3)];
        Seats.AddRiders(stage,
        [
            ShapeFriend.WithCorners("triangle", Colors.Blue, s_triangle),
            ShapeFriend.WithCorners("rectangle", Colors.Red, s_tall) with { Pattern = ShapePattern.Dots },
            new("circle", Colors.Green, Shape.Circle(145)),
            ShapeFriend.WithCorners("rectangle", Colors.Orange, s_small),
            ShapeFriend.WithCorners("triangle", Colors.Pink, [.. s_triangle.Select(static corner => -corner)]) with { Pattern = ShapePattern.Stripes },
            ShapeFriend.WithCorners("rectangle", Colors.Purple, Corners(300, 200)) with { Pattern = ShapePattern.Zigzag },
        ], "rectangle", CloudBank.Ground, RiderSize);
    }

    private static void AddHalves(MS407_PairStage stage)
    {
        PlayMat.Add(stage.Node, Color.Rgb(0xC9D3F5));
        PlayMat.AddHalves(stage, static edge => ShapeFriend.WithCorners($"rectangle boy {edge}", Colors.Orange, s_lying), -260, -430, 0, 430);
        (stage.task, stage.wrong) = (MS407_SoundKey.kr_ms407_na3_11, MS407_SoundKey.NoFit);
        stage.thanks = [MS407_SoundKey.Whole1, MS407_SoundKey.Whole2, MS407_SoundKey.Whole3];
    }
}

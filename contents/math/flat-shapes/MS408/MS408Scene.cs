namespace Tovana.Contents.Math.MS408;

/// <summary>A circle that rolls and folds, one to draw, machines with handles, a slide, a balloon for circles, and three that are in halves.</summary>
[SoundsOf(typeof(TraceInput))]
public sealed class MS408Scene : Lecture
{
    /// <summary>Whoever draws a square leaves the handle behind at its first corner.</summary>
    private const float Reach = 85;

    private const float Radius = 150, MachinesApart = 450, RiderSize = 0.4f, QueueSize = 0.42f;

    /// <summary>Where a slide stands, so that there is room to roll on behind it.</summary>
    private static readonly Vector2 s_slide = new(-185, -380);

    private static readonly Vector2[]
        s_triangle = [new(0, 150), new(-165, -140), new(165, -140)],
        s_lying = [new(-165, 95), new(-165, -95), new(165, -95), new(165, 95)];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        var cover = scene.CoversChanges<FadeStageGroupBase<StageBase>>(Color.Rgb(0xCDEFC4)).fader;
        scene.Stage<MS408_IntroStage>(static stage =>
        {
            Backdrops.Mountainside.In(Season.Spring).AddTo(stage.Node);
            stage.circleCharacter = MS408_CircleCharacter.Add(stage.Node, new(0, -130), Colors.Orange);
        });
        scene.Stage<MS408_DrawStage>(static stage =>
        {
            Backdrops.Beach.AddTo(stage.Node);
            stage.shape = LivingShape.Add(stage.Node, Circle("vezez circle", Colors.Red, ShapePattern.Dots), new(0, -110), 1.8f, order: 10);
            stage.TraceOutline();
            stage.traceInput.reach = Reach;
            (stage.task, stage.greeting) = (MS408_SoundKey.kr_ms408_na4_05, MS408_SoundKey.Drawn);
        });
        scene.Stage<MS408_LeverStage>(static stage =>
        {
            Backdrops.Kitchen.AddTo(stage.Node);
            stage.Node.AddTabletop(Colors.Wood, order: 5);
            foreach (var (i, (color, product, line)) in s_machines.Index())
                stage.levers.Add(MS408_Lever.Add(stage.Node, color, product, line, new((i - 1) * MachinesApart, -215)));
        });
        scene.Stage<MS408_SlideStage>(AddSlide);
        scene.Stage<MS408_CollectStage>(stage =>
        {
            AddBalloon(stage);
            stage.cover = cover;
        });
        scene.Stage<MS408_PairStage>(AddHalves);
    }

    private static readonly (Color Color, Picture Product, string Line)[] s_machines =
    [
        (Colors.Blue, RoundThings.Bubble, MS408_SoundKey.Bubble),
        (Colors.Red, RoundThings.Pancake, MS408_SoundKey.Pancake),
        (Colors.Purple, Things.Wheel(Colors.Orange, RoundThings.Size), MS408_SoundKey.Wheel),
    ];

    private static ShapeFriend Circle(string name, Color color, ShapePattern pattern = ShapePattern.Plain, float radius = Radius) => new(name, color, Shape.Circle(radius)) { Pattern = pattern };

    private static void AddSlide(MS408_SlideStage stage)
    {
        Backdrops.SnowField.In(Season.Winter).AddTo(stage.Node);
        stage.slide = stage.Node.Slide(new(Colors.Yellow) { Platform = 450 }, s_slide, order: 10);
        stage.safetyBar = MS408_SafetyBar.Add(stage.slide);
        stage.unitStages.Add(new(MS408_SoundKey.kr_ms408_na4_08, MS408_SoundKey.kr_ms408_na4_09, MS408_SoundKey.kr_ms408_na4_10, Queue(
            Circle("circle", Colors.Green), ShapeFriend.WithCorners("triangle", Colors.Pink, s_triangle), ShapeFriend.WithCorners("rectangle", Colors.Blue, s_lying))));
        stage.unitStages.Add(new("", MS408_SoundKey.ThreeCircles, MS408_SoundKey.kr_ms408_na4_12, Queue(
            Circle("big circle", Colors.Red, radius: 175), Circle("middle circle", Colors.Orange, ShapePattern.Stripes, 135), Circle("little circle", Colors.Purple, radius: 100))));

        // They wait behind the bar, the first one next to it.
        LivingShape[] Queue(params ShapeFriend[] friends)
        {
            var x = stage.slide.Look.Edge.X - MS408_SafetyBar.Room;
            return [.. friends.Select(friend =>
            {
                var area = friend.Outline.Bounds;
                x -= area.Width * QueueSize;
                return LivingShape.Add(stage.slide.Node, friend, new(x - (area.Left * QueueSize), stage.slide.Look.Edge.Y - (area.Bottom * QueueSize)), QueueSize, stage.slide.Between);
            })];
        }
    }

    private static void AddBalloon(MS408_CollectStage stage)
    {
        stage.meadow = Backdrops.Meadow.In(Season.Summer).AddTo(stage.Node).Node;
        stage.sky = Backdrops.Sky.AddTo(stage.Node).Node;
        stage.hotBallon = MS408_HotBallon.Add(stage.Node, new(0, -292));
        stage.places = [stage.hotBallon.Spots];
        Seats.AddRiders(stage,
        [
            Circle("circle", Colors.Red),
            ShapeFriend.WithCorners("triangle", Colors.Blue, s_triangle),
            Circle("circle", Colors.Yellow, ShapePattern.Stripes, 115),
            Circle("circle", Colors.Green, ShapePattern.Dots, 170),
            ShapeFriend.WithCorners("rectangle", Colors.Pink, s_lying) with { Pattern = ShapePattern.Zigzag },
            Circle("circle", Colors.Purple, radius: 130),
            ShapeFriend.WithCorners("triangle", Colors.Orange, [.. s_triangle.Select(static corner => -corner)]),
        ], "circle", -490, RiderSize);
    }

    private static void AddHalves(MS408_PairStage stage)
    {
        PlayMat.Add(stage.Node, Color.Rgb(0xF7CFD8));
        PlayMat.AddHalves(stage, static edge => Circle($"vezez circle {edge}", Colors.Green), -270, -520, -100, 450);
        (stage.task, stage.wrong) = (MS408_SoundKey.kr_ms408_na4_15, MS408_SoundKey.NoFit);
        stage.thanks = [MS408_SoundKey.Whole1, MS408_SoundKey.Whole2, MS408_SoundKey.Whole3];
    }
}

namespace Tovana.Contents.Exp.E0762;

/// <summary>What all flights have: land that never ends with clouds above it, the drone, and at the edges of the screen Vezo and the arrows.</summary>
internal sealed class Airspace
{
    private const int GuideOrder = 80, ArrowOrder = 90, MarkOrder = 95;
    private const float DronHeight = 150, CloudsApart = 560, LowestCloud = 330;

    /// <param name="stage">The flight.</param>
    /// <param name="where">The land.</param>
    /// <param name="start">Where the drone begins.</param>
    /// <param name="area">Where it may fly.</param>
    /// <param name="ways">The arrows; all four unless some are named.</param>
    public Airspace(E0762_Flight stage, Backdrop where, Vector2 start, Rect area, params IReadOnlyList<Vector2> ways)
    {
        where.AddTo(stage.Node).Follow();
        // It doesn't go through the ground.
        var ground = where.Where(Place.Ground).Bottom;
        area = Rect.FromEdges(area.Left, MathF.Max(area.Bottom, ground + (DronHeight / 2)), area.Right, area.Top);
        AddClouds(stage.Node, area);
        stage.dron = new Node("drone", stage.Node) { LocalPosition = new(start, 0) };
        stage.dron.Figure(Vehicles.Get("drone"), new(0, -DronHeight / 2), order: E0762_3_Ring.DronOrder, height: DronHeight);
        (stage.ringEffect, stage.clearEffect) = (stage.Node.Effect(Particles.Burst, order: 70), stage.Node.Effect(Particles.Clear));
        Middle = Edge(stage.Node, "middle", default, default);
        var corner = Edge(stage.Node, "arrows", new(1, -1), new(ways.Any(static way => way.X != 0) || ways.Count == 0 ? 230 : 120, 240));
        stage.remote = SteerArrows.Add(corner, default, stage.dron, area, ArrowOrder, ways);
        stage.miniAnim = SpeakerWindow.Add(Edge(stage.Node, "guide", new(-1, -1), new(170, 170)), Cast.Vezo, Color.Rgb(0xFFB7A0), default, 290, GuideOrder).Find<SkeletonRenderer>()!;
        var shadow = stage.Node.Picture(s_shadow, new(start.X, ground), order: 1).Node;
        stage.Node.Add<E0762_3_Camera>(camera =>
        {
            (camera.dron, camera.remote, camera.shadow) = (stage.dron, stage.remote, shadow);
            camera.area = Rect.FromEdges(area.Left, 0, area.Right, MathF.Max(0, area.Top - 200));
        });
    }

    /// <summary>Where something comes into the middle of the screen.</summary>
    public Node Middle { get; }

    /// <summary>Somebody else who is up there, and waves.</summary>
    public static void AddBalloon(Node stage, SkeletonData friend, Vector2 at)
    {
        var balloon = stage.Ride(OpenVehicles.Balloon(1), at, 0.7f, order: 5);
        balloon.Seat(friend, 0).State.Set(0, "greeting", loop: true);
        balloon.Node.MoveBy(new(0, 40), 3).Ease(Ease.InOutSine).BackAndForth();
    }

    /// <summary>A mark that is put beside an arrow.</summary>
    public Node Mark(string picture)
    {
        var mark = new Node(picture, Middle);
        mark.Picture(Pictures.Get(picture), new(-58, 58), 84, MarkOrder);
        return mark;
    }

    private static Node Edge(Node stage, string name, Vector2 side, Vector2 distance) =>
        new Node(name, stage).Add<AtEdge>(edge => (edge.Side, edge.Distance) = (side, distance)).Node;

    /// <summary>High up there is something to see, too.</summary>
    private static void AddClouds(Node stage, Rect area)
    {
        var cloud = 0;
        for (var y = LowestCloud; y < area.Top + 400; y += CloudsApart / 2)
            for (var x = area.Left - 900; x < area.Right + 900; x += CloudsApart)
            {
                cloud++;
                stage.Picture(s_clouds[cloud % s_clouds.Length], new(x + (cloud * 197 % 260), y + (cloud * 131 % 150)), order: -1);
            }
    }

    private static readonly Picture[] s_clouds = [.. new[] { 0.8f, 0.5f, 0.65f }.Select(static size => Picture.Draw($"cloud in the air {size}", 420 * size, 190 * size, p =>
    {
        var cloud = Shape.Circle(new(-110 * size, -22 * size), 52 * size).Add(Shape.Circle(new(-30 * size, 14 * size), 74 * size)).Add(Shape.Circle(new(64 * size, 0), 62 * size))
            .Add(Shape.Circle(new(134 * size, -26 * size), 44 * size)).Add(Shape.Box(new(-170 * size, -78 * size, 350 * size, 66 * size), 33 * size));
        p.Fill(cloud, Color.White.WithAlpha(0.9f));
    }))];

    private static readonly Picture s_shadow = Picture.Draw("shadow of a drone", 260, 50, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(250, 40))), Color.Rgb(0x23304A, 0.16f)));
}

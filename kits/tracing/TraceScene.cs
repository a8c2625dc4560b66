namespace Tovana.Modules.Assets.Trace;

/// <summary>Puts lines to trace into a scene.</summary>
public static class TraceScene
{
    private const float HandleSize = 130, Reach = 105, Rim = 22, DotSize = 12, DotsApart = 52, ArrowAt = 130, ArrowSize = 60;

    private static readonly Color s_groove = Color.White, s_rim = Color.Rgb(0x3B2F63, 0.16f), s_dots = Color.Rgb(0xB9B3CC);

    /// <summary>
    /// A line to trace from a start along a route, both seen from the parent, and a handle at its start.
    /// More strokes follow with <c>line.And(start, way)</c>.
    /// </summary>
    /// <param name="color">What the line fills with.</param>
    /// <param name="handle">What the child takes along; a round button unless it is given.</param>
    public static TraceInput Trace(this Node parent, Vector2 start, Route way, Color color, float width = 64, Picture? handle = null, int order = 40)
    {
        var input = parent.Rail(handle ?? Knob(color), HandleSize, order);
        (input.TracePainter.Color, input.TracePainter.Width) = (color, width);
        return input.And(start, way);
    }

    /// <summary>A line that shows nothing of itself but its handle: a picture held by its middle, which looks to the right and turns with the way.</summary>
    public static TraceInput Rail(this Node parent, Vector2 start, Route way, Picture handle, float height, int order = 40)
    {
        var input = parent.Rail(handle, height, order);
        input.TracePainter.turnsBrush = true;
        input.GeometryContainer.Add(start, way);
        input.TracePainter.MoveBrush(0, 0);
        return input;
    }

    private static TraceInput Rail(this Node parent, Picture handle, float height, int order)
    {
        var node = new Node("trace", parent);
        var figure = node.Add<GeometryContainer>();
        var painter = node.Add<TracePainter>();
        (painter.GeometryContainer, painter.Order) = (figure, order);
        var input = node.Add<TraceInput>();
        (input.GeometryContainer, input.TracePainter) = (figure, painter);
        painter.BrushObject = Brush(input, handle, height, order + 3);
        painter.handSparkles = Sparkles(painter.BrushObject, order + 4);
        return input;
    }

    /// <summary>Adds a stroke, for which the child takes the handle anew.</summary>
    public static TraceInput And(this TraceInput input, Vector2 start, Route way)
    {
        var (figure, painter) = (input.GeometryContainer, input.TracePainter);
        figure.Add(start, way);
        var points = figure.Strokes[^1].Between(0, figure.Strokes[^1].Length);
        var groove = Groove(figure.Strokes[^1], points, painter.Width);
        input.Node.Picture(groove.Picture, groove.Area.Center, groove.Area.Height, painter.Order);
        painter.AddFill(
            Line(input.Node, painter.Color, painter.Width, painter.Order + 1),
            Line(input.Node, painter.Color.Lighter(0.4f), painter.Width * 0.3f, painter.Order + 2));
        if (figure.Strokes.Count == 1)
            painter.MoveBrush(0, 0);
        return input;
    }

    /// <summary>An arrow shows which way round a closed line goes.</summary>
    public static void PointsAhead(this TraceInput input)
    {
        var (place, way) = input.GeometryContainer.Strokes[0].At(ArrowAt);
        var arrow = input.Node.Picture(s_arrow, place.AsVector2(), ArrowSize, input.TracePainter.Order).Node;
        arrow.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
    }

    private static LineRenderer Line(Node parent, Color color, float width, int order) => new Node("fill", parent).Add<LineRenderer>(line =>
    {
        (line.StartWidth, line.EndWidth, line.Color) = (width, width, color);
        (line.FollowsNode, line.Enabled, line.SortingLayer, line.SortingOrder) = (true, false, SortingLayers.Object, order);
    });

    private static Node Brush(TraceInput input, Picture handle, float height, int order)
    {
        var brush = new Node("handle", input.Node);
        brush.Picture(handle, Vector2.Zero, height, order);
        brush.Add<CircleCollider>(static area => (area.Radius, area.IsTrigger) = (Reach, true));
        brush.Add<TraceBrush>(own => own.Input = input);
        return brush;
    }

    private static ParticleSystem Sparkles(Node brush, int order) => new Node("sparkles", brush).Add<ParticleSystem>(particles =>
        (particles.Settings, particles.PlaysAtOnce, particles.SortingLayer, particles.SortingOrder) = (Particles.Sparkle, false, SortingLayers.Object, order));

    private static (Picture Picture, Rect Area) Groove(Track stroke, IReadOnlyList<Vector3> points, float width)
    {
        var line = Shape.Draw(outline =>
        {
            outline.Move(points[0].X, points[0].Y);
            foreach (var point in points)
                outline.Line(point.X, point.Y);
        });
        var area = line.Bounds.Grow(width + Rim);
        return (Engine.Picture.Draw("groove", area.Width, area.Height, p => p.At(-area.Center.X, -area.Center.Y, p =>
        {
            p.Stroke(line, s_rim, width + Rim);
            p.Stroke(line, s_groove, width);
            for (var distance = DotsApart; distance < stroke.Length - (DotsApart / 2); distance += DotsApart)
                p.Fill(Shape.Circle(new(stroke.At(distance).Place.X, stroke.At(distance).Place.Y), DotSize / 2), s_dots);
            foreach (var end in new[] { points[0], points[^1] })
                p.Stroke(Shape.Circle(new(end.X, end.Y), width * 0.3f), s_dots, 8);
        })), area);
    }

    private static readonly Picture s_arrow = Engine.Picture.Draw("arrow on a line", ArrowSize, ArrowSize, static p =>
        p.Stroke(Shape.Draw(static o => o.Move(-10, 20).Line(12, 0).Line(-10, -20)), Colors.Ink.WithAlpha(0.65f), 12));

    private static Picture Knob(Color color) => Engine.Picture.Draw($"knob {color}", HandleSize, HandleSize, p =>
    {
        p.Fill(Shape.Circle(HandleSize / 2), Color.White);
        p.Fill(Shape.Circle((HandleSize / 2) - 10), color.Darker(0.12f));
        p.Fill(Shape.Circle(new(0, 5), (HandleSize / 2) - 16), color);
        p.Fill(Shape.Ellipse(new(-26, 16, 40, 22)), Color.White.WithAlpha(0.45f));
    });
}

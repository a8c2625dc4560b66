namespace Tovana.Contents.Math.PointsLinesAndAngles;

/// <summary>
/// A line from its node to the node's right: first a row of dots, then solid. Where it has no end it reaches the edge of what the camera
/// shows, on every screen, and while the camera zooms.
/// </summary>
public sealed class DotLine : Renderer
{
    public const float SwellSeconds = 0.7f;
    private const float DotsApart = 44, DotRadius = 8, Width = 16, EndRadius = 24, TouchWidth = 110, BeyondEdge = 40;
    private const float FallWay = 50, ShortestFall = 0.12f, LongestFall = 0.75f, SplashSeconds = 0.2f;

    private static readonly Shape s_dot = Shape.Circle(1), s_bar = Shape.Box(new(0, -0.5f, 1, 1)), s_head = Shape.Rounded(6, new(0, 0), new(-44, 30), new(-34, 0), new(-44, -30));

    private BoxCollider? _area;
    private float _front, _back;

    public DotLine() => SortingLayer = SortingLayers.Object;

    public LineKind Kind { get; set; }

    /// <summary>How long a segment is.</summary>
    public float Length { get; set; }

    /// <summary>Whether arrow heads tell where it goes on: they stay within what the camera shows.</summary>
    public bool HasHeads { get; set; }

    /// <summary>How far it goes from its node: where it has no end, to the edge of what the camera shows, the farther one of two.</summary>
    public float Way => MathF.Max(_front, _back);

    /// <summary>How far from its beginning the dots are seen.</summary>
    public float Reach { get; set; } = float.MaxValue;

    /// <summary>For how many seconds its dots have been falling from above, each in its own time; all lie there unless this is set.</summary>
    public float Fallen { get; set; } = float.MaxValue;

    /// <summary>From 0, only dots, to 1, a solid line with its ends.</summary>
    public float Firmness { get; set; }

    /// <summary>How much of its colour the solid line lacks: at 1 it is white.</summary>
    public float Paleness { get; set; }

    /// <summary>The middle of what is seen of it, in the world.</summary>
    public Vector2 Middle => Node.ToWorld(new Vector3((_front - _back) / 2, 0, 0)).AsVector2();

    /// <summary>Where it leaves what the camera shows, or ends, in the world.</summary>
    public Vector2 End => Node.ToWorld(new Vector3(Kind == LineKind.Segment ? _front : _front - BeyondEdge, 0, 0)).AsVector2();

    public override Rect LocalBounds => Rect.FromEdges(-_back - EndRadius, -EndRadius - FallWay, _front + EndRadius, EndRadius + FallWay);

    /// <summary>The dots become a solid line.</summary>
    public void Harden(float seconds) => Tween.Value(() => Firmness, firmness => Firmness = firmness, 1, seconds).On(this);

    /// <summary>It can be touched along its whole length.</summary>
    public void AddArea()
    {
        _area = Node.Area(new(TouchWidth));
        Measure();
    }

    /// <summary>Grows thick and thin again: look here!</summary>
    public void Swell(int times = 1) => Node.Pulse(new Vector2(1, 1.7f), SwellSeconds, times);

    protected override void OnStart() => Measure();

    protected override void OnLateUpdate() => Measure();

    protected override void Draw(Painter painter)
    {
        painter.Tint = Color;
        if (Firmness < 1)
            for (var way = -MathF.Floor(MathF.Min(_back, Reach) / DotsApart) * DotsApart; way <= MathF.Min(_front, Reach); way += DotsApart)
                Drop(painter, way);
        if (Firmness <= 0)
            return;
        painter.Tint = Color.Lighter(Paleness);
        painter.At(Matrix3x2.CreateScale(_front + _back, Width * Firmness) * Matrix3x2.CreateTranslation(-_back, 0), static p => p.Fill(s_bar, Color.White));
        if (Kind != LineKind.Straight)
            Dot(painter, 0, EndRadius * Firmness);
        if (Kind == LineKind.Segment)
            Dot(painter, Length, EndRadius * Firmness);
        else if (HasHeads)
            Head(painter, _front, Firmness);
        if (Kind == LineKind.Straight && HasHeads)
            Head(painter, -_back, -Firmness);
    }

    /// <summary>A dot of the row: as it lands it splashes, broad and flat.</summary>
    private void Drop(Painter painter, float way)
    {
        var chance = MathF.Abs(way / DotsApart * 0.618f) % 1;
        var length = float.Lerp(ShortestFall, LongestFall, chance);
        var left = 1 - MathF.Min(1, Fallen / length);
        var above = FallWay * left * left;
        var splash = Fallen < length ? 0 : MathF.Max(0, 1 - ((Fallen - length) / SplashSeconds));
        var up = Vector3.Transform(Vector3.UnitY * above, Quaternion.Inverse(Node.Rotation));
        painter.At(Matrix3x2.CreateScale(DotRadius * (1 + (1.4f * splash)), DotRadius * (1 - (0.4f * splash))) * Matrix3x2.CreateTranslation(way + up.X, up.Y), static p => p.Fill(s_dot, Color.White));
    }

    private static void Dot(Painter painter, float way, float radius) =>
        painter.At(Matrix3x2.CreateScale(radius) * Matrix3x2.CreateTranslation(way, 0), static p => p.Fill(s_dot, Color.White));

    private static void Head(Painter painter, float way, float size) =>
        painter.At(Matrix3x2.CreateScale(size) * Matrix3x2.CreateTranslation(way, 0), static p => p.Fill(s_head, Color.White));

    private void Measure()
    {
        var direction = Vector3.Transform(Vector3.UnitX, Node.Rotation).AsVector2();
        _front = Kind == LineKind.Segment ? Length : ToEdge(direction);
        _back = Kind == LineKind.Straight ? ToEdge(-direction) : 0;
        if (_area is not { } area)
            return;
        var (right, left) = (_front - (Kind == LineKind.Segment ? 0 : BeyondEdge), MathF.Max(0, _back - BeyondEdge));
        (area.Size, area.Offset) = (new(MathF.Max(TouchWidth, right + left), TouchWidth), new((right - left) / 2, 0));
    }

    /// <summary>How far it is from here to the edge of what the camera shows.</summary>
    private float ToEdge(Vector2 direction)
    {
        if (Game.Screen.MainCamera is not { } camera)
            return Screen.Height;
        var height = camera.HeightAt(Node.Position.Z);
        var half = (new Vector2(height * camera.Aspect, height) / 2) + new Vector2(BeyondEdge);
        var here = (Node.Position - camera.Node.Position).AsVector2();
        return MathF.Max(0, MathF.Min(Along(direction.X, half.X, here.X), Along(direction.Y, half.Y, here.Y)) - (HasHeads ? BeyondEdge : 0));

        static float Along(float way, float half, float here) => MathF.Abs(way) < 0.001f ? float.MaxValue : (half - (MathF.Sign(way) * here)) / MathF.Abs(way);
    }
}

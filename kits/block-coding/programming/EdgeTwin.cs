namespace Tovana.Modules.Programming;

/// <summary>
/// Shows a figure a second time, one screen further: half of it still goes out at one edge while the other half comes in at the other. There is one for
/// the sides, one for above and below, and one for the corners.
/// </summary>
internal sealed class EdgeTwin : Renderer
{
    private SkeletonRenderer _figure = null!;
    private Vector2 _way;

    public override Rect LocalBounds => _figure.LocalBounds;

    public static void Add(SkeletonRenderer figure)
    {
        foreach (var way in new Vector2[] { new(1, 0), new(0, 1), new(1, 1) })
            new Node("twin", figure.Node).Add<EdgeTwin>(twin => (twin._figure, twin._way, twin.SortingLayer) = (figure, way, figure.SortingLayer));
    }

    /// <summary>From the middle of the screen to its edges.</summary>
    public static Vector2 HalfTheScreen(Game game) => (game.Screen.MainCamera is { } camera ? CameraUtils.WorldSize(camera) : game.Screen.Size) / 2;

    /// <summary>The same place one screen further, on the other side of the middle.</summary>
    public static Vector2 Across(Game game, Vector2 place)
    {
        var screen = 2 * HalfTheScreen(game);
        return place - new Vector2(MathF.CopySign(screen.X, place.X), MathF.CopySign(screen.Y, place.Y));
    }

    protected override void OnStart() => OnLateUpdate();

    protected override void OnLateUpdate()
    {
        SortingOrder = _figure.SortingOrder;
        var place = _figure.Node.Position;
        // Feet stand on a place, and what is seen of a figure lies above it.
        var seen = new Vector2(place.X, _figure.Bounds.Center.Y);
        Node.Position = place + new Vector3((Across(Game, seen) - seen) * _way, 0);
    }

    protected override void Draw(Painter painter) => _figure.Skeleton.Draw(painter, _figure.Color, _figure.Size);
}

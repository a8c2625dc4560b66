namespace Tovana.Modules.Programming;

/// <summary>Shows a figure a second time, one screen further: half of it still goes out at one edge while the other half comes in at the other.</summary>
internal sealed class EdgeTwin : Renderer
{
    private SkeletonRenderer _figure = null!;

    public override Rect LocalBounds => _figure.LocalBounds;

    public static void Add(SkeletonRenderer figure) => new Node("twin", figure.Node).Add<EdgeTwin>(twin => (twin._figure, twin.SortingLayer) = (figure, figure.SortingLayer));

    /// <summary>From the middle of the screen to its edge.</summary>
    public static float HalfAWidth(Game game) => game.Screen.MainCamera is { } camera ? camera.HeightAt() * camera.Aspect / 2 : Screen.Height;

    protected override void OnStart() => OnLateUpdate();

    protected override void OnLateUpdate()
    {
        SortingOrder = _figure.SortingOrder;
        var place = _figure.Node.Position;
        Node.Position = place with { X = place.X - MathF.CopySign(2 * HalfAWidth(Game), place.X) };
    }

    protected override void Draw(Painter painter) => _figure.Skeleton.Draw(painter, _figure.Color, _figure.Size);
}

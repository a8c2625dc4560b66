namespace Tovana.Engine;

/// <summary>Something that a pointer can hit.</summary>
/// <param name="Target">The graphic or the collider.</param>
/// <param name="Camera">The camera that shows it; null on an overlay.</param>
public readonly record struct PointerHit(Component Target, Camera? Camera)
{
    public Node Node => Target.Node;

    /// <summary>What it covers on the screen.</summary>
    public Rect Area => Camera is null ? Whole : Whole.Common(Camera.ScreenArea);

    /// <summary>What it would cover on a screen without edges.</summary>
    public Rect Whole
    {
        get
        {
            var area = Target is Collider collider ? collider.Bounds : Node.Rect!.Rect.Transform(Node.World);
            if (Camera is null)
                return area;
            var z = Node.Position.Z;
            Vector2 a = Camera.WorldToScreen(new(area.Left, area.Bottom, z)), b = Camera.WorldToScreen(new(area.Right, area.Top, z));
            return Rect.FromEdges(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y));
        }
    }

    /// <summary>Whether it covers a point of the screen.</summary>
    public bool Contains(Vector2 point)
    {
        var place = Camera is null ? point : Camera.ScreenToWorld(point, Node.Position.Z).AsVector2();
        return Target is Collider collider ? collider.Contains(place) : GraphicTree.Covers((Graphic)Target, place);
    }
}

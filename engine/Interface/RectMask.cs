namespace Tovana.Engine;

/// <summary>Shows what lies below its node only within the node's rectangle.</summary>
public sealed class RectMask : Component
{
    /// <summary>How far the edges lie inside the rectangle: left, bottom, right, top.</summary>
    public Vector4 Insets { get; set; }

    internal Rect Area
    {
        get
        {
            var rect = Node.Rect!.Rect;
            return Rect.FromEdges(rect.Left + Insets.X, rect.Bottom + Insets.Y, rect.Right - Insets.Z, rect.Top - Insets.W);
        }
    }

    internal override void OnAttached() => Node.GetOrAdd<UiRect>();
}

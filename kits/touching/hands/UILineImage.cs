namespace Tovana.Modules.Common.Fennik;

/// <summary>A line on a canvas that grows from one place to another.</summary>
public sealed class UILineImage : Component
{
    private const float AtOnce = 0.01f;

    /// <summary>Its height is how thick it is.</summary>
    public Image lineImage = null!;

    /// <param name="start">Where it begins in the world.</param>
    /// <param name="end">Where it ends.</param>
    /// <param name="drawTime">The seconds that it takes; 0 is at once.</param>
    public void DrawLine(Vector3 start, Vector3 end, float drawTime)
    {
        var (rect, node) = (lineImage.Rect, lineImage.Node);
        var way = node.Parent!.ToLocal(end) - node.Parent.ToLocal(start);
        rect.Pivot = new(0, 0.5f);
        node.Position = start;
        node.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
        rect.Size = rect.Size with { X = 0 };
        rect.SizeTo(new(way.AsVector2().Length(), rect.Size.Y), MathF.Max(drawTime, AtOnce));
    }
}

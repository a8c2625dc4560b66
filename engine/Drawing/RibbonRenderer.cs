using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>
/// Shows a band along a row of points, with round joints and ends.
/// It is one shape: where it crosses itself, nothing shines through.
/// </summary>
public abstract class RibbonRenderer : Renderer, IDisposable
{
    [Setting] private List<Vector3> _points = [];
    private SKPath? _path;

    private protected RibbonRenderer() { }

    /// <summary>The points, as places in the world.</summary>
    public IReadOnlyList<Vector3> Points => _points;

    /// <summary>The width at the first point.</summary>
    public float StartWidth { get; set => Change(ref field, value); } = 10;

    /// <summary>The width at the last point.</summary>
    public float EndWidth { get; set => Change(ref field, value); } = 10;

    public override Rect LocalBounds => new(Path.Bounds.Left, Path.Bounds.Top, Path.Bounds.Width, Path.Bounds.Height);

    internal override Matrix4x4 Place => Matrix4x4.CreateTranslation(0, 0, Node.Position.Z);

    // Laid when someone looks, not before.
    private SKPath Path => _path ??= Lay(CollectionsMarshal.AsSpan(_points), StartWidth, EndWidth);

    public void Dispose()
    {
        _path?.Dispose();
        _path = null;
    }

    /// <summary>The points to change; the band is laid anew.</summary>
    private protected List<Vector3> ChangePoints()
    {
        Dispose();
        return _points;
    }

    protected internal override void Draw(Painter painter)
    {
        painter.Tint = Color;
        painter.FillPath(Path);
    }

    private static SKPath Lay(ReadOnlySpan<Vector3> points, float startWidth, float endWidth)
    {
        using var band = new SKPathBuilder();
        var (before, radiusBefore) = (Vector2.Zero, 0f);
        for (var i = 0; i < points.Length && points.Length > 1; i++)
        {
            var (point, radius) = (points[i].AsVector2(), float.Lerp(startWidth, endWidth, i / (points.Length - 1f)) / 2);
            band.AddCircle(point.X, point.Y, radius);
            if (i > 0 && point != before)
                AddPiece(band, before, radiusBefore, point, radius);
            (before, radiusBefore) = (point, radius);
        }
        return band.Detach();
    }

    /// <summary>All pieces run round in the same sense as the circles, or they would cut holes into them.</summary>
    private static void AddPiece(SKPathBuilder band, Vector2 from, float fromRadius, Vector2 to, float toRadius)
    {
        var side = Vector2.Normalize(new Vector2(to.Y - from.Y, from.X - to.X));
        ReadOnlySpan<Vector2> corners = [from + (side * fromRadius), to + (side * toRadius), to - (side * toRadius), from - (side * fromRadius)];
        band.MoveTo(corners[0].X, corners[0].Y);
        foreach (var corner in corners[1..])
            band.LineTo(corner.X, corner.Y);
        band.Close();
    }

    private void Change(ref float field, float value)
    {
        if (field != value)
            Dispose();
        field = value;
    }
}

using SkiaSharp;

namespace Tovana.Engine;

/// <summary>A band along a row of points, with round joints and ends. It is one shape: where it crosses itself, nothing shines through.</summary>
internal sealed class Ribbon : IDisposable
{
    private SKPath? _path;

    public Rect Bounds { get; private set; }

    /// <summary>Lays it along these points, with its width changing evenly from the first to the last.</summary>
    public void Lay(ReadOnlySpan<Vector3> points, float startWidth, float endWidth)
    {
        using var band = new SKPathBuilder();
        for (var i = 0; i < points.Length && points.Length > 1; i++)
        {
            var (point, radius) = (points[i].AsVector2(), RadiusAt(i / (points.Length - 1f)));
            band.AddCircle(point.X, point.Y, radius);
            if (i > 0)
                AddPiece(band, points[i - 1].AsVector2(), RadiusAt((i - 1) / (points.Length - 1f)), point, radius);
        }
        _path?.Dispose();
        _path = band.Detach();
        Bounds = new Rect(_path.Bounds.Left, _path.Bounds.Top, _path.Bounds.Width, _path.Bounds.Height);

        float RadiusAt(float share) => float.Lerp(startWidth, endWidth, share) / 2;
    }

    public void Draw(Painter painter)
    {
        if (_path is not null)
            painter.FillPath(_path);
    }

    public void Dispose() => _path?.Dispose();

    /// <summary>All pieces run round in the same sense as the circles, or they would cut holes into them.</summary>
    private static void AddPiece(SKPathBuilder band, Vector2 from, float fromRadius, Vector2 to, float toRadius)
    {
        var way = to - from;
        if (way == Vector2.Zero)
            return;
        var side = Vector2.Normalize(new Vector2(way.Y, -way.X));
        ReadOnlySpan<Vector2> corners = [from + (side * fromRadius), to + (side * toRadius), to - (side * toRadius), from - (side * fromRadius)];
        band.MoveTo(corners[0].X, corners[0].Y);
        foreach (var corner in corners[1..])
            band.LineTo(corner.X, corner.Y);
        band.Close();
    }
}

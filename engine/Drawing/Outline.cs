/*
 * Gathers pen moves, lines, curves and closed figures in one Skia path builder and turns them into
 * a Shape. The drawing methods append to that builder and return the same object, so calls chain
 * and their order makes the path. ToShape ends the chain.
 */
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Draws a <see cref="Shape"/> step by step.</summary>
public sealed class Outline : IDisposable
{
    private readonly SKPathBuilder _path = new();

    public Outline Move(float x, float y)
    {
        _path.MoveTo(x, y);
        return this;
    }

    public Outline Line(float x, float y)
    {
        _path.LineTo(x, y);
        return this;
    }

    /// <summary>A curve with one control point.</summary>
    public Outline Curve(float controlX, float controlY, float x, float y)
    {
        _path.QuadTo(controlX, controlY, x, y);
        return this;
    }

    /// <summary>A curve with two control points.</summary>
    public Outline Curve(float control1X, float control1Y, float control2X, float control2Y, float x, float y)
    {
        _path.CubicTo(control1X, control1Y, control2X, control2Y, x, y);
        return this;
    }

    /// <summary>Part of an ellipse's edge, from an angle on by a number of degrees against the clock.</summary>
    public Outline Arc(Rect area, float startAngle, float sweep)
    {
        // False joins the pen's place to the arc's start with a straight line instead of lifting
        // the pen.
        _path.ArcTo(area.ToSkia(), startAngle, sweep, false);
        return this;
    }

    public Outline Close()
    {
        _path.Close();
        return this;
    }

    public Outline Ellipse(Rect area)
    {
        _path.AddOval(area.ToSkia());
        return this;
    }

    public Outline Box(Rect area, float radius = 0)
    {
        // Corners get no rounder than half the shorter side: a 10 by 4 box with radius 5 gets 2.
        if (radius > 0)
            _path.AddRoundRect(new SKRoundRect(area.ToSkia(), Math.Min(radius, Math.Min(area.Width, area.Height) / 2)));
        else
            _path.AddRect(area.ToSkia());
        return this;
    }

    public Outline Polygon(params ReadOnlySpan<Vector2> points)
    {
        for (var i = 0; i < points.Length; i++)
        {
            if (i == 0)
                _path.MoveTo(points[i].X, points[i].Y);
            else
                _path.LineTo(points[i].X, points[i].Y);
        }
        // Draws the edge from the last point back to the first, so callers needn't repeat it.
        _path.Close();
        return this;
    }

    public void Dispose() => _path.Dispose();

    /// <summary>
    /// Detaching empties the builder, so the next outline starts from nothing.
    /// </summary>
    internal Shape ToShape() => new(_path.Detach());
}

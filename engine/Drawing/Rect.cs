namespace Tovana.Engine;

/// <summary>A rectangle; x and y name its lower left corner.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float Left => X;
    public float Right => X + Width;
    public float Bottom => Y;
    public float Top => Y + Height;
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new(X + (Width / 2), Y + (Height / 2));

    public static Rect Around(Vector2 center, Vector2 size) => new(center.X - (size.X / 2), center.Y - (size.Y / 2), size.X, size.Y);

    public static Rect FromEdges(float left, float bottom, float right, float top) => new(left, bottom, right - left, top - bottom);

    public bool Contains(Vector2 point) => point.X >= Left && point.X < Right && point.Y >= Bottom && point.Y < Top;

    public bool Overlaps(Rect other) => Left < other.Right && other.Left < Right && Bottom < other.Top && other.Bottom < Top;

    /// <summary>How far a point lies beside it; 0 within it.</summary>
    public float DistanceTo(Vector2 point) => Vector2.Distance(point, Vector2.Clamp(point, new(Left, Bottom), new(Right, Top)));

    /// <summary>The smallest rectangle around both.</summary>
    public Rect Union(Rect other) => FromEdges(
        MathF.Min(Left, other.Left), MathF.Min(Bottom, other.Bottom), MathF.Max(Right, other.Right), MathF.Max(Top, other.Top));

    /// <summary>What both have in common; without a size where they have nothing.</summary>
    public Rect Common(Rect other)
    {
        float left = MathF.Max(Left, other.Left), bottom = MathF.Max(Bottom, other.Bottom);
        return FromEdges(left, bottom, MathF.Max(left, MathF.Min(Right, other.Right)), MathF.Max(bottom, MathF.Min(Top, other.Top)));
    }

    /// <summary>Larger by this much on every side.</summary>
    public Rect Grow(float by) => new(X - by, Y - by, Width + (2 * by), Height + (2 * by));

    /// <summary>The smallest upright rectangle around this one after it was moved and turned.</summary>
    public Rect Transform(in Matrix4x4 matrix)
    {
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        ReadOnlySpan<Vector2> corners = [new(Left, Bottom), new(Left, Top), new(Right, Top), new(Right, Bottom)];
        foreach (var corner in corners)
        {
            var moved = Vector2.Transform(corner, matrix);
            (min, max) = (Vector2.Min(min, moved), Vector2.Max(max, moved));
        }
        return FromEdges(min.X, min.Y, max.X, max.Y);
    }
}

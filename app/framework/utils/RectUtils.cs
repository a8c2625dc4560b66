namespace Tovana.Common.Utils;

/// <summary>Brings rectangles and points into each other.</summary>
public static class RectUtils
{
    /// <summary>In whole pixels, with what is left over cut off.</summary>
    public static RectInt ToRectInt(Rect rect) => new((int)rect.X, (int)rect.Y, (int)rect.Width, (int)rect.Height);

    public static Rect ToRect(RectInt rect) => new(rect.X, rect.Y, rect.Width, rect.Height);

    /// <summary>What two rectangles have in common. Those that only touch have a part without a width or height.</summary>
    public static bool CalculateOverlappingArea(Rect a, Rect b, out Rect overlap)
    {
        var doMeet = a.Left <= b.Right && b.Left <= a.Right && a.Bottom <= b.Top && b.Bottom <= a.Top;
        overlap = doMeet ? a.Common(b) : default;
        return doMeet;
    }

    /// <summary>The point of the rectangle that is nearest.</summary>
    public static Vector2 ClampPointInRect(Rect rect, Vector2 pos) =>
        Vector2.Max(new(rect.Left, rect.Bottom), Vector2.Min(pos, new(rect.Right, rect.Top)));

    /// <summary>Cuts off what lies left of or below a point, and then what makes it larger than this size.</summary>
    public static Rect ClampRect(Rect rect, Vector2 minPos, Vector2 size)
    {
        float left = MathF.Max(rect.Left, minPos.X), bottom = MathF.Max(rect.Bottom, minPos.Y);
        return new(left, bottom, MathF.Max(0, MathF.Min(rect.Right - left, size.X)), MathF.Max(0, MathF.Min(rect.Top - bottom, size.Y)));
    }

    /// <summary>Cuts off what lies left of or below a point, and what lies right of or above another.</summary>
    public static RectInt ClampRectInt(RectInt rect, (int X, int Y) minPos, (int X, int Y) size)
    {
        int left = Math.Max(rect.X, minPos.X), bottom = Math.Max(rect.Y, minPos.Y);
        int right = Math.Min(rect.X + rect.Width, size.X), top = Math.Min(rect.Y + rect.Height, size.Y);
        return new(left, bottom, Math.Max(0, right - left), Math.Max(0, top - bottom));
    }
}

/*
 * Each method copies the rectangle with one part replaced, so a result that isn't used changes
 * nothing.
 */
namespace Tovana.Common.Extensions;

/// <summary>Changes one part of a rectangle.</summary>
public static class RectExtension
{
    public static Rect ExNewX(this Rect rect, float x) => rect with { X = x };
    public static Rect ExNewY(this Rect rect, float y) => rect with { Y = y };
    public static Rect ExNewWidth(this Rect rect, float width) => rect with { Width = width };
}

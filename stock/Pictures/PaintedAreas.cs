using System.Runtime.CompilerServices;

namespace Tovana.Stock;

/// <summary>Tells where a picture's paint lies. Those of the package all have the same frame, and a wide thing fills only the middle of it.</summary>
public static class PaintedAreas
{
    private const float Measure = 0.5f;

    private static readonly ConditionalWeakTable<Picture, StrongBox<Rect>> s_areas = [];

    /// <summary>Seen from the picture's middle, in its own units.</summary>
    public static Rect Painted(this Picture picture) => s_areas.GetValue(picture, static picture => new(Find(picture))).Value;

    /// <summary>The middle of a picture of this height that stands on the ground here.</summary>
    public static Vector2 Standing(this Picture picture, Vector2 foot, float height) => foot - new Vector2(0, picture.Painted().Bottom * height / picture.Size.Y);

    private static Rect Find(Picture picture)
    {
        using var drawn = picture.ToTexture(Measure);
        return AreaOf(drawn) is { } area ? new((area.X / Measure) - (picture.Size.X / 2), (area.Y / Measure) - (picture.Size.Y / 2), area.Width / Measure, area.Height / Measure) : Rect.Around(Vector2.Zero, picture.Size);
    }

    /// <summary>The pixels that are painted, from the lower left corner on; null where nothing is.</summary>
    internal static Rect? AreaOf(Texture drawn)
    {
        var pixels = drawn.GetPixels();
        var (left, bottom, right, top) = (drawn.Width, drawn.Height, -1, -1);
        for (var i = 0; i < pixels.Length; i++)
            if (pixels[i].A > 0)
                (left, bottom, right, top) = (Math.Min(left, i % drawn.Width), Math.Min(bottom, i / drawn.Width), Math.Max(right, i % drawn.Width), Math.Max(top, i / drawn.Width));
        return right < 0 ? null : Rect.FromEdges(left, bottom, right + 1, top + 1);
    }
}

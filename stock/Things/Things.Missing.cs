/*
 * Draws a shining rounded box with a question mark, its corners and sign sized by the shorter
 * side.
 */
namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>Shines where something is missing.</summary>
    public static Picture Gap(float width, float height) => Make(width, height, p =>
    {
        // Being 14 smaller than the picture leaves 3 free outside the stroke of 8.
        var place = Shape.Box(Rect.Around(default, new(width - 14, height - 14)), MathF.Min(width, height) * 0.28f);
        p.Fill(place, Color.Rgb(0xFFF3B8, 0.8f));
        p.Stroke(place, Color.Rgb(0xFFB02E), 8);
        var size = MathF.Min(width, height) * 0.72f;
        p.Text("?", Rect.Around(default, new(size, size * 1.1f)), Letters(size, Color.Rgb(0xE07B1A)) with { Align = new(0.5f) });
    }, "");
}

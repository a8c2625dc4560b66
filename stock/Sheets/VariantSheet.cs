/*
 * Puts each named picture, or a fixed choice when no names are given, through the same changes and
 * shows the results in one grid.
 */
namespace Tovana.Stock;

/// <summary>Some pictures in all the ways in which they can be changed.</summary>
internal static class VariantSheet
{
    private static readonly string[] s_names = ["red apple", "balloon", "automobile", "fish", "t-shirt", "tulip", "cat face"];

    public static Picture Draw(string[] words)
    {
        var variants = (words.Length > 0 ? words : s_names).Select(Pictures.Get).SelectMany(static picture => new[]
        {
            picture, picture.Grey(), picture.Silhouette(Colors.Ink), picture.Outline(Colors.Orange), picture.Sticker(Color.White), picture.LeftHalf(), picture.RightHalf(),
        }.Concat(Colors.Eight.Select(picture.Tint)));
        // Seven looks and eight tints make fifteen columns, so each picture keeps one row.
        return PictureSheet.Grid([.. variants], static (p, picture, area) =>
        {
            // Measured by the common size, so halves stay in scale with whole pictures.
            var scale = area.Height / Pictures.Size;
            p.Draw(picture, Rect.Around(area.Center, picture.Size * scale));
        }, static picture => "", columns: 15);
    }
}

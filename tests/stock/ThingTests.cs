/*
 * Draws each thing of ThingSheet into a texture and reports those that have visible pixels on the
 * border, where a drawing would be cut off. Things that are meant to reach the edge are left out
 * by the beginnings of their names.
 */
namespace Tovana.Stock.Tests;

public sealed class ThingTests
{
    // These go on in the next piece, or fill their place to its edge.
    private static readonly string[] s_fullToTheEdge = ["road", "pipe", "stairs", "slot", "progress bar", "paddling pool", "house of floors", "spoilt floor"];

    [Fact]
    public void NothingIsCutOffAtTheEdgeOfItsPicture()
    {
        using var game = new Game();
        using var here = game.Enter();
        Fonts.AddTo(game);
        // The alphas of two opposite border pixels are added, so 0.2 on each side counts as cut
        // too. The query runs only when the names are joined below, while the game is still
        // entered.
        var cut = ThingSheet.All.Where(static thing => !s_fullToTheEdge.Any(thing.Name.StartsWith)).Where(static thing =>
        {
            using var pixels = thing.Make().ToTexture();
            var (right, top) = (pixels.Width - 1, pixels.Height - 1);
            return Enumerable.Range(0, pixels.Width).Any(x => pixels.GetPixel(x, 0).A + pixels.GetPixel(x, top).A > 0.3f)
                || Enumerable.Range(0, pixels.Height).Any(y => pixels.GetPixel(0, y).A + pixels.GetPixel(right, y).A > 0.3f);
        });
        Assert.Equal("", string.Join(", ", cut.Select(static thing => thing.Name)));
    }
}

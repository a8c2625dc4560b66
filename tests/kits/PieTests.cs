/*
 * Serves a pie slice by slice and tells from the places of the visible pictures where the slices
 * lie, before and after the slices of a kind are joined.
 */
using Tovana.Modules.Charts;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Round charts.</summary>
public sealed class PieTests : RunningApp
{
    public PieTests() => SceneBasics.Add();

    [Fact]
    public void SlicesComeClockwiseFromTheTopAndEachKindEndsAsOnePiece()
    {
        var (star, apple) = (Pictures.Star, Pictures.Get("red apple"));
        var pie = Pie.Add(new Node("place"), default, 400, [new(star, Colors.Red, 1), new(apple, Colors.Blue, 3)]);
        var served = new List<int>();
        foreach (var part in pie.Parts)
        {
            var all = pie.Serve(part, served.Add, default);
            Assert.True(Game.StepUntil(() => all.IsCompleted, 5));
        }
        Assert.Equal([0, 0, 1, 2], served);
        // Four shares make quarters. The star has the one at the top right, and the apples follow
        // at the bottom right, bottom left and top left.
        Assert.Equal([(1, 1), (1, -1), (-1, -1), (-1, 1)], [Quarter(star, 0), .. Enumerable.Range(0, 3).Select(slice => Quarter(apple, slice))]);
        var whole = pie.Finish(default);
        Assert.True(Game.StepUntil(() => whole.IsCompleted, 5));
        // The joined apples reach from 90 to 360 degrees, so their one picture sits at 225 degrees
        // clockwise from the top: bottom left.
        Assert.Equal([(1, 1), (-1, -1)], [Quarter(star, 0), Quarter(apple, 0)]);

        // On which side of the middle the pictures of a kind are, those that can be seen.
        (int X, int Y) Quarter(Picture thing, int slice)
        {
            var at = pie.Node.FindAll<SpriteRenderer>(Among.Active).Where(one => one.Sprite?.Picture == thing).ElementAt(slice).Node.Position;
            return (MathF.Sign(at.X), MathF.Sign(at.Y));
        }
    }
}

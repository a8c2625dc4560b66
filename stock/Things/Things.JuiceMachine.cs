/*
 * Draws a machine as wide as its number of taps asks for, from back to front: fruit, funnel, taps,
 * body and face. Later layers hide the ends of earlier ones, so the order matters.
 */
namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>How far the taps of a juice machine are from each other.</summary>
    public const float TapsApart = 138;

    /// <summary>A friendly machine that turns fruit into juice: a funnel, a face, and taps below, each above a glass.</summary>
    public static Picture JuiceMachine(Color? color = null, int taps = 3, bool isEmpty = false) => Make((taps * TapsApart) + 20, 330, p =>
    {
        var (paint, width) = (color ?? Colors.Purple, taps * TapsApart);
        // The fruit comes before the funnel, whose paint is partly clear, and so shows through it;
        // an empty machine gets an outline instead.
        foreach (var (fruit, x) in isEmpty ? [] : new[] { ("tangerine", -44f), ("red-apple", 38), ("strawberry", -2) })
            p.Draw(Pictures.Get(fruit), new(x - 36, 88, 72, 72));
        p.Fill(Shape.Rounded(12, new(-112, 128), new(112, 128), new(66, 60), new(-66, 60)), Color.Rgb(0xD3ECF8, 0.82f));
        if (isEmpty)
            p.Stroke(Shape.Draw(static o => o.Move(-108, 128).Line(-64, 60).Line(64, 60).Line(108, 128)), Colors.Steel, 7);
        p.Stroke(Shape.Draw(static o => o.Move(-112, 128).Line(112, 128)), Colors.Steel, 9);
        for (var i = 0; i < taps; i++)
        {
            // Spreads the taps evenly about 0: three stand at -138, 0 and 138, two at -69 and 69.
            // The 2f keeps the half for even counts.
            var x = (i - ((taps - 1) / 2f)) * TapsApart;
            p.Fill(Craft.Box(x, -130, 34, 56, 8), Colors.Steel.Darker(0.15f));
            p.Fill(Craft.Box(x, -116, 62, 20, 9), Colors.Steel);
        }
        // With two taps the body is 268 wide, enough for the face's 236.
        p.Solid(Craft.Box(0, -22, width - 8, 172, 52), paint, 14);
        p.Fill(Craft.Box(0, -22, 236, 124, 44), Colors.Cream);
        foreach (var x in new[] { -52, 52 })
        {
            p.Fill(Shape.Circle(new(x, -4), 17), Colors.Ink);
            p.Fill(Shape.Circle(new(x + 5, 2), 6), Color.White);
            p.Fill(Shape.Circle(new(x * 1.55f, -36), 12), Color.Rgb(0xFF9FB0, 0.7f));
        }
        p.Stroke(Shape.Draw(static o => o.Move(-28, -36).Curve(-14, -60, 14, -60, 28, -36)), Colors.Ink, 8);
    }, $"{color} {taps} {isEmpty}");
}

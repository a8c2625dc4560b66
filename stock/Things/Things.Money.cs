/*
 * Draws coins, a money bag and banknotes, and defines the metal colours, of which other things use
 * the gold. Coin and Note settle a missing colour before calling Make, so the drawing and the text
 * passed along name the same paint.
 */
namespace Tovana.Stock;

public static partial class Things
{
    public static Color Gold { get; } = Color.Rgb(0xFFC53D);
    public static Color Silver { get; } = Color.Rgb(0xC9D1DC);
    public static Color Copper { get; } = Color.Rgb(0xE39A62);

    /// <summary>A coin with its value; golden unless it is said otherwise.</summary>
    public static Picture Coin(string value = "1", Color? metal = null, float size = 130)
    {
        var color = metal ?? Gold;
        return Make(size + 6, size + 6, p =>
        {
            p.Solid(Shape.Circle(size / 2), color, size * 0.07f);
            p.Fill(Shape.Circle(new(0, size * 0.03f), size * 0.4f), color.Darker(0.17f));
            // Both circles end at the same lowest point, but the dark one reaches 0.03 of the size
            // higher, about 4 for a coin of 130; this leaves a crescent of shade at the top.
            p.Fill(Shape.Circle(new(0, size * 0.015f), size * 0.385f), color.Lighter(0.25f));
            p.Text(value, Rect.Around(new(0, size * 0.02f), new(size * 0.66f)), Letters(size * 0.66f, color.Darker(0.55f)));
        }, $"{value} {color}");
    }

    /// <summary>A bag of money of no country: a coin hides the sign on it.</summary>
    public static Picture MoneyBag => Make(200, 200, static p =>
    {
        p.Draw(Pictures.Get("money-bag"), Rect.Around(default, new(200)));
        // Coin's picture of 136 is scaled down to 92 here.
        p.Draw(Coin(""), Rect.Around(new(0, -28), new(92)));
    }, "");

    /// <summary>A banknote with its value.</summary>
    public static Picture Note(string value = "10", Color? color = null)
    {
        var paper = color ?? Colors.Green;
        return Make(300, 156, p =>
        {
            p.Solid(Craft.Box(0, 0, 292, 148, 16), paper.Lighter(0.15f), 7);
            p.Fill(Craft.Box(0, 3, 264, 114, 10), paper.Lighter(0.62f));
            p.Within(Craft.Box(0, 3, 264, 114, 10), p =>
            {
                // Seven waves, 20 apart, run past both sides of the panel and are cut off by the
                // clipping.
                for (var i = 0; i < 7; i++)
                    p.Stroke(Shape.Draw(o => o.Move(-140, -70 + (i * 20)).Curve(-60, -40 + (i * 20), 0, -60 + (i * 20)).Curve(70, -80 + (i * 20), 140, -50 + (i * 20))), paper.WithAlpha(0.16f), 5);
            });
            p.Fill(Shape.Circle(new(0, 3), 48), paper);
            p.Text(value, Rect.Around(new(0, 3), new(80, 70)), Letters(50, Color.White));
            // The left value lands at y 35 and the right one at -29, so they sit in opposite
            // corners.
            foreach (var side in new[] { -1, 1 })
                p.Text(value, Rect.Around(new(side * 100, side * -32 + 3), new(50, 34)), Letters(26, paper.Darker(0.25f)));
        }, $"{value} {paper}");
    }
}

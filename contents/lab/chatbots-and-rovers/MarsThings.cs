/*
 * Defines the scenery of Mars as static pictures, each drawn around its own middle. The rocks take
 * all their shades from one base colour, so changing it recolours them together, while antenna and
 * dust have colours of their own. Within a picture, whatever is drawn later covers what came
 * before.
 */
namespace Tovana.Contents.Exp;

/// <summary>What lies and stands on Mars.</summary>
internal static class MarsThings
{
    /// <summary>
    /// Static initializers run from top to bottom, so this stands above the pictures whose drawing
    /// reads it.
    /// </summary>
    private static readonly Color s_rock = Color.Rgb(0xA9543A);

    /// <summary>A flat rock.</summary>
    public static Picture Slab { get; } = Picture.Draw("flat rock", 330, 96, static p =>
    {
        var rock = Shape.Rounded(14, new(-158, -46), new(-140, 14), new(-86, 40), new(76, 44), new(134, 20), new(160, -46));
        p.Solid(rock, s_rock.Lighter(0.12f), 12);
        p.Within(rock, static p =>
        {
            // The bright upper face reaches up to 50, above the rock's own edge at 44, and the
            // clip trims it to the outline.
            p.Fill(Shape.Polygon(new(-150, 10), new(-80, 50), new(90, 50), new(140, 16), new(60, 22), new(-70, 18)), s_rock.Lighter(0.34f));
            p.Stroke(Shape.Draw(static o => o.Move(-50, 12).Line(-34, -14).Line(-44, -40)), s_rock.Darker(0.2f), 5);
        });
    });

    /// <summary>Nobody gets past them.</summary>
    public static Picture Boulders { get; } = Picture.Draw("boulders", 420, 300, static p =>
    {
        // Goes from back to front: the tallest rock, 270 high, comes first, and the lowest one,
        // 120 high, is drawn over the feet of the other two.
        foreach (var (x, width, height, light) in new[] { (-70f, 260f, 270f, 0.2f), (90, 230, 190, 0.08f), (-20, 200, 120, 0.28f) })
        {
            var (half, foot) = (width / 2, -146f);
            var rock = Shape.Rounded(22, new(x - half, foot), new(x - (half * 0.86f), foot + (height * 0.6f)), new(x - (half * 0.3f), foot + height), new(x + (half * 0.36f), foot + (height * 0.94f)), new(x + (half * 0.9f), foot + (height * 0.46f)), new(x + half, foot));
            p.Solid(rock, s_rock.Lighter(light), 14);
            // The same outline, moved left and up and clipped to the rock, leaves a darker rim on
            // the right and below. For the first rock it moves by -39 and 54.
            p.Within(rock, p => p.Fill(rock.Move(-half * 0.3f, height * 0.2f), s_rock.Lighter(light + 0.14f)));
        }
    });

    /// <summary>Talks to the earth.</summary>
    public static Picture Antenna { get; } = Picture.Draw("large antenna", 340, 420, static p =>
    {
        foreach (var x in new[] { -80, 80 })
            p.Stroke(Shape.Draw(o => o.Move(x, -200).Line(0, 40)), Colors.Steel.Darker(0.1f), 16);
        // The bar ends on the legs: they run from 80 at -200 to 0 at 40, so at -110 they are 50
        // from the middle. Move it up or down and its length must change too.
        p.Stroke(Shape.Draw(static o => o.Move(-50, -110).Line(50, -110)), Colors.Steel.Darker(0.1f), 12);
        // Rod, red tip and dish share one turned frame, so they tilt as one. The dish follows the
        // rod to hide its lower end.
        p.At(Craft.Turned(0, 80, 28), static p =>
        {
            p.Fill(Craft.Box(0, 74, 10, 90, 5), Colors.Steel.Darker(0.1f));
            p.Fill(Shape.Circle(new(0, 120), 16), Colors.Red);
            p.Solid(Shape.Draw(static o => o.Move(-140, 60).Curve(-100, -50, 0, -50).Curve(100, -50, 140, 60).Close()), Color.Rgb(0xF6F3EE), 16);
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 60), new(280, 44))), Color.Rgb(0xD9DEE8));
        });
    });

    /// <summary>Lies on a panel.</summary>
    public static Picture Dust { get; } = Picture.Draw("dust on a panel", 330, 110, static p =>
    {
        var dust = Shape.Soft(new(-160, -46), new(-130, 6), new(-70, 34), new(-20, 26), new(40, 46), new(100, 16), new(158, -44), new(80, -54), new(-80, -54));
        p.Solid(dust, Color.Rgb(0xDB7D55), 10);
    });
}

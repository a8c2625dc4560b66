/*
 * Draws a duck from back to front, body and head first, then beak, wing and eye, so that each
 * later shape covers the joints of those before it.
 */
namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>
    /// Body, head and wing all take their colour from here, the wing a little darker.
    /// </summary>
    private static readonly Color s_rubber = Color.Rgb(0xFFD23F);

    /// <summary>A yellow duck of rubber that swims in the bath.</summary>
    public static Picture BathDuck() => Make(220, 200, static p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-100, 10).Curve(-70, 4, -50, -6, -20, -4).Curve(20, 0, 60, 0, 84, -20).Curve(96, -70, 50, -92, -8, -92).Curve(-70, -92, -96, -50, -100, 10).Close()), s_rubber);
        p.Fill(Shape.Circle(new(34, 38), 54), s_rubber);
        // Begins at 76, inside the head's edge at 88, so no gap shows.
        p.Fill(Shape.Draw(static o => o.Move(76, 44).Curve(96, 46, 108, 36, 108, 28).Curve(96, 14, 82, 14, 74, 18).Close()), Colors.Orange);
        p.Fill(Shape.Draw(static o => o.Move(-62, -26).Curve(-40, -22, 0, -22, 18, -34).Curve(10, -66, -44, -72, -62, -26).Close()), s_rubber.Darker(0.1f));
        p.Fill(Shape.Circle(new(50, 52), 9), Colors.Ink);
        p.Fill(Shape.Circle(new(53, 56), 3), Color.White);
    }, "");
}

/*
 * Draws a bottle whose one outline is filled with the milk's colour, white when none is given, and
 * then stroked.
 */
namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>Closed, as milk is sold, in any flavour.</summary>
    public static Picture MilkBottle(Color? milk = null) => Picture.Draw($"milk {milk}", 96, 148, p =>
    {
        var glass = Shape.Draw(static o => o.Move(-18, 52).Line(-18, 28).Curve(-40, 12, -40, -12).Line(-40, -52).Curve(-40, -68, -24, -68).Line(24, -68).Curve(40, -68, 40, -52).Line(40, -12).Curve(40, 12, 18, 28).Line(18, 52).Close());
        p.Fill(glass, milk ?? Color.White);
        p.Stroke(glass, Color.Rgb(0x6E8FB0), 6);
        // The lid covers y 48 to 68 and so hides the glass's upper edge at 52.
        p.Fill(Shape.Box(Rect.Around(new(0, 58), new(52, 20)), 8), Colors.Red);
        p.Fill(Shape.Box(Rect.Around(new(0, -30), new(50, 36)), 12), Color.Rgb(0x4B8FD9));
        p.Fill(Shape.Circle(new(0, -30), 10), Color.White);
    });
}

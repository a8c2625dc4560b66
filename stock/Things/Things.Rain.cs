/*
 * Paints a boot and a hat from back to front, around a middle point at 0, 0 with y pointing up.
 * Details inside Within are larger than the outline they lie on and rely on it to trim them.
 * Without a colour the boot is red and the hat blue.
 */
namespace Tovana.Stock;

public static partial class Things
{
    public static Picture RubberBoot(Color? color = null) => Make(230, 260, p =>
    {
        var rubber = color ?? Colors.Red;
        var boot = Shape.Draw(static o => o.Move(-72, 116).Line(-62, -92).Line(98, -92).Curve(104, -30, 60, -20).Curve(26, -14, 24, 30).Line(30, 116).Close());
        p.Solid(boot, rubber, 9);
        // The light band spans x -85 to 45, wider than the shaft, so that it meets both of its
        // slanting sides.
        p.Within(boot, p =>
        {
            p.Fill(Craft.Box(-20, 96, 130, 40), rubber.Lighter(0.35f));
            p.Fill(Craft.Box(-46, 10, 14, 120, 7), Color.White.WithAlpha(0.45f));
        });
        p.Solid(Craft.Box(16, -104, 176, 24, 10), Colors.Steel.Darker(0.4f), 5);
    }, $"{color}");

    /// <summary>Its brim is longer at the back, so that no drop runs down the neck.</summary>
    public static Picture RainHat(Color? color = null) => Make(280, 190, p =>
    {
        var cloth = color ?? Colors.Blue;
        // The brim goes first, so that the crown's lower edge at y -26 lies over the brim's upper
        // edge at -22.
        p.Solid(Shape.Draw(static o => o.Move(-132, -70).Curve(-120, -34, -72, -22).Line(70, -22).Curve(104, -26, 118, -48).Curve(40, -58, -132, -70).Close()), cloth.Darker(0.08f), 8);
        var crown = Shape.Draw(static o => o.Move(-78, -26).Curve(-80, 92, 0, 88).Curve(80, 92, 76, -26).Close());
        p.Solid(crown, cloth, 9);
        p.Within(crown, p =>
        {
            p.Fill(Craft.Box(0, -12, 180, 18), cloth.Darker(0.14f));
            p.Fill(Craft.Box(0, 40, 6, 110, 3), cloth.Darker(0.1f));
        });
        p.Fill(Shape.Ellipse(Rect.Around(new(-40, 44), new(22, 46))), Color.White.WithAlpha(0.45f));
    }, $"{color}");
}

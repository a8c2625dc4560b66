/*
 * Dresses the robot guest for farm work: a straw hat is drawn once, and the figure is cast from
 * the robot's look with that hat and new clothes.
 */
namespace Tovana.Contents.Coding.C0466;

/// <summary>A robot in a straw hat, who works on the farm.</summary>
internal static class FarmRobot
{
    private static readonly Color s_straw = Color.Rgb(0xF2C968);

    /// <summary>With a wide brim and a red ribbon.</summary>
    private static readonly Picture s_hat = Picture.Draw("straw hat", 300, 150, static p =>
    {
        p.Fill(Shape.Ellipse(new(-146, -70, 292, 66)), s_straw.Darker(0.1f));
        p.Fill(Shape.Ellipse(new(-146, -62, 292, 62)), s_straw);
        p.Fill(Shape.Draw(static o => o.Move(-78, -38).Curve(-76, 40, -50, 68, 0, 68).Curve(50, 68, 76, 40, 78, -38).Curve(40, -56, -40, -56, -78, -38).Close()), s_straw.Lighter(0.12f));
        // The ribbon repeats the lower edge of the crown point for point, so a change to that
        // curve has to be made in both shapes.
        p.Fill(Shape.Draw(static o => o.Move(-78, -38).Line(-77, -8).Curve(-40, -26, 40, -26, 77, -8).Line(78, -38).Curve(40, -56, -40, -56, -78, -38).Close()), Colors.Red);
        for (var x = -40; x <= 40; x += 27)
            p.Stroke(Shape.Draw(o => o.Move(x * 1.3f, -6).Curve(x * 1.2f, 24, x * 0.7f, 48)), s_straw.Darker(0.12f), 5);
    });

    /// <summary>
    /// Reads s_hat while the class is being set up, so it has to stay below that field, or the
    /// robot would get no hat.
    /// </summary>
    public static SkeletonData Figure { get; } = Cast.Of(Guests.LookOf("robot") with { Hat = s_hat, Shirt = Colors.Green, Scarf = Colors.Red, Shoes = Color.Rgb(0x8A5F45), Manner = Manner.Cosy });
}

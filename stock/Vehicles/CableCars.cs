namespace Tovana.Stock;

/// <summary>A cabin that hangs on a rope. Its wall below the window is plain, so that a child can paint it.</summary>
public static class CableCars
{
    private const float WallTop = 158, Roof = 344, Top = 424;

    /// <summary>How far above its lower edge it hangs.</summary>
    public static float Hangs => Top * Vehicle.Scale;

    /// <summary>Its wall, seen from the bone "frame", on which all hangs that swings with it.</summary>
    public static Shape Wall(int seats = 2) => Tub(HalfOf(seats)).Transform(Matrix3x2.CreateScale(Vehicle.Scale));

    public static OpenVehicle Cabin(int seats = 2, Color? color = null)
    {
        var (paint, half) = (color ?? Colors.Yellow, HalfOf(seats));
        return OpenVehicle.Of(seats, paint, () => new(paint, new((half * 2) + 40, Top), (p, paint) =>
        {
            p.Solid(Tub(half), paint, 11);
            p.Fill(Craft.Box(0, WallTop, (half * 2) + 18, 20, 10), paint.Darker(0.25f));
        })
        {
            Going = Going.Hangs,
        }, 112, WallTop - 10, (p, paint) =>
        {
            var room = Shape.Rounded(34, new(-half + 4, Roof), new(half - 4, Roof), new(half - 4, 60), new(-half + 4, 60));
            p.Fill(room, paint.Darker(0.38f));
            p.Fill(Craft.Box(0, 246, (half * 2) - 42, 150, 22), Color.Rgb(0xCDEBFA));
            p.Within(Craft.Box(0, 246, (half * 2) - 42, 150, 22), static p => p.Fill(Shape.Polygon(new(-70, 330), new(-10, 330), new(-80, 160), new(-140, 160)), Color.White.WithAlpha(0.5f)));
            // The arm reaches from the roof to the rope.
            p.Solid(Craft.Box(0, (Roof + Top) / 2, 26, Top - Roof + 24, 8), Colors.Steel, 6);
            p.Solid(Craft.Box(0, Roof, (half * 2) + 30, 34, 17), paint, 8);
        });
    }

    private static float HalfOf(int seats) => (seats * OpenVehicle.SeatStep / 2) + 26;

    private static Shape Tub(float half) => Shape.Draw(o => o.Move(-half, WallTop).Curve(-half - 6, 60, -half + 2, 8, -half + 54, 8).Line(half - 54, 8).Curve(half - 2, 8, half + 6, 60, half, WallTop).Close());
}

/*
 * Builds a bus from two drawings: a front hull with holes for windows, and a back wall with seats
 * that shows through them. All lengths follow from half, half the length of the seat room, to
 * which rear and nose add the ends: three seats give 182, -198 and 292. OpenVehicle.Of joins both
 * drawings and keeps the bus by name, seats and paint.
 */
namespace Tovana.Stock;

/// <content>A bus whose windows are as large as its riders.</content>
public static partial class OpenVehicles
{
    /// <summary>
    /// Made when a bus first needs it, and then shared by all of them.
    /// </summary>
    private static readonly Lazy<Picture> s_driver = new(static () => Guests.Get("uncle").ToPicture(dress: static driver => driver.Wear(Hats.Police)));

    /// <summary>It has a window for each seat, through which one sees who sits there, and a driver. One gets on at its rear, where the door is.</summary>
    public static OpenVehicle Bus(int seats = 3, Color? color = null)
    {
        const float Sill = 158, WindowHeight = 136, Roof = 336;
        var (paint, half) = (color ?? Colors.Yellow, (seats * Step / 2) + 14);
        var (rear, nose) = (-half - 16, half + 110);
        return OpenVehicle.Of(seats, paint, () => new(paint, new(nose * 2, Roof), (p, paint) =>
        {
            Shape[] windows = [.. OpenVehicle.Row(seats, Sill + (WindowHeight / 2)).Select(static seat => Craft.Box(seat.X, seat.Y, Step - 14, WindowHeight, 20))];
            var hull = Shape.Rounded(34, new(rear, 34), new(nose, 34), new(nose, 170), new(nose - 20, Roof), new(rear, Roof));
            p.Solid(windows.Aggregate(hull, static (rest, window) => rest.Cut(window)), paint, 14);
            // The middle of the door is at -half + 70, which is also the place of the first seat,
            // so the door frames the first window.
            var door = Shape.Box(Rect.FromEdges(-half + 9, 52, -half + Step + 19, Roof - 32), 22);
            p.Stroke(door, paint.Darker(0.2f), 6);
            p.Fill(Craft.Box(-half + Step + 3, 142, 9, 26, 4), VehicleParts.Metal);
            foreach (var window in windows)
                p.Stroke(window, paint.Darker(0.2f), 7);
            p.Fill(Shape.Box(new(rear, 112, nose - rear, 14)), Color.White.WithAlpha(0.8f));
            p.Fill(Craft.Box((rear + nose) / 2, Roof - 16, nose - rear - 70, 8, 4), Color.White.WithAlpha(0.25f));
            var windscreen = Shape.Rounded(14, new(half + 10, Sill), new(nose, Sill), new(nose - 14, Sill + WindowHeight), new(half + 10, Sill + WindowHeight));
            p.Fill(windscreen, VehicleParts.Glass);
            // Scales the driver to a width of 86. The top is then set 6 below the windscreen's
            // upper edge, and Within cuts off what hangs out at the bottom.
            var driver = s_driver.Value.Size * (86 / s_driver.Value.Size.X);
            p.Within(windscreen, p => p.Draw(s_driver.Value, Rect.Around(new(half + 56, Sill + WindowHeight - 6 - (driver.Y / 2)), driver)));
            p.Stroke(windscreen, paint.Darker(0.2f), 7);
            p.Fill(Shape.Ellipse(Rect.Around(new(nose - 8, 78), new(20, 30))), Color.Rgb(0xFFF1A8));
            p.Fill(Craft.Box(rear + 7, 78, 12, 28, 6), Color.Rgb(0xC93A3A));
        })
        {
            Wheels = [new(rear + 78, 38), new(nose - 78, 38)],
            Exhaust = new(rear - 10, 40),
        }, 104, Sill - 4, (p, _) =>
        {
            p.Fill(Shape.Box(new(-half, 80, half * 2, Roof - 100), 20), Color.Rgb(0xFFF3D2));
            Backrests(p, seats, 240);
        });
    }
}

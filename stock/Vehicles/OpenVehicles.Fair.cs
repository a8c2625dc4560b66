/*
 * Builds the rides of a fair, each from a front that hides the riders' laps and a back that stands
 * behind them. The public methods work out half, half the width, from the seats, and pass both
 * painters with the heights of floor and rim to OpenVehicle.Of. Tub is shared by Gondola and Cup,
 * Bars by SwingingShip and CoasterCar. Gondola and SwingingShip draw up to the same constants that
 * GondolaHangs and ShipHangs give out, so picture and hanging point move together.
 */
namespace Tovana.Stock;

/// <content>What goes round, up and down at a fair.</content>
public static partial class OpenVehicles
{
    /// <summary>A round tub that hangs below its roof: a seat of a big wheel.</summary>
    public static OpenVehicle Gondola(int seats = 1, Color? color = null)
    {
        var (paint, half) = (color ?? Colors.Red, (seats * Step / 2) + 16);
        return OpenVehicle.Of(seats, paint, () => new(paint, new((half * 2) + 30, GondolaHeight), (p, paint) => Tub(p, half, paint)) { Going = Going.Flies }, 44, 110, (p, paint) =>
        {
            p.Fill(Shape.Box(new(-half + 4, 40, (half * 2) - 8, 92), 20), paint.Darker(0.4f));
            // The rods start at 96, behind the tub, and end at 236, under the roof, which is drawn
            // next and begins at 230.
            foreach (var side in new[] { -1, 1 })
                p.Stroke(Shape.Draw(o => o.Move(side * (half - 4), 96).Line(side * (half - 4), GondolaHeight - 34)), s_rod, 8);
            var roof = Shape.Draw(o => o.Move(-half - 20, GondolaHeight - 40).Curve(-half, GondolaHeight + 4, 0, GondolaHeight + 4).Curve(half, GondolaHeight + 4, half + 20, GondolaHeight - 40).Close());
            p.Solid(roof, paint, 8);
            p.Within(roof, p => p.Fill(Craft.Box(0, GondolaHeight - 20, half * 0.7f, 60), Color.White.WithAlpha(0.85f)));
            p.Fill(Shape.Circle(new(0, GondolaHeight), 11), VehicleParts.Rubber);
        });
    }

    /// <summary>A cup in which one is turned round and round.</summary>
    public static OpenVehicle Cup(int seats = 1, Color? color = null)
    {
        var (paint, half) = (color ?? Colors.Pink, (seats * Step / 2) + 20);
        return OpenVehicle.Of(seats, paint, () => new(paint, new((half * 2) + 60, 150), (p, paint) =>
        {
            // Saucer, handle, tub: the tub comes last and hides both ends of the handle, at half -
            // 4 and half - 14.
            p.Solid(Shape.Ellipse(new(-half - 26, 0, (half * 2) + 52, 34)), Color.Rgb(0xFDFBF6), 10);
            p.Stroke(Shape.Draw(o => o.Move(half - 4, 112).Curve(half + 44, 116, half + 36, 76).Curve(half + 24, 44, half - 14, 50)), paint.Darker(0.12f), 15);
            Tub(p, half, paint);
        })
        {
            Going = Going.Floats,
        }, 52, 110, (p, paint) => p.Fill(Shape.Ellipse(new(-half, 96, half * 2, 50)), paint.Darker(0.4f)));
    }

    /// <summary>A ship that swings to and fro on its bars.</summary>
    public static OpenVehicle SwingingShip(int seats = 5, Color? color = null)
    {
        var (paint, half) = (color ?? Colors.Purple, (seats * Step / 2) + 24);
        return OpenVehicle.Of(seats, paint, () => new(paint, new((half * 2) + 200, 200), (p, paint) =>
        {
            var hull = Shape.Draw(o => o.Move(-half - 90, 236).Curve(-half - 40, 150, -half + 10, 140).Line(half - 10, 140).Curve(half + 40, 150, half + 90, 236).Curve(half + 96, 30, half - 60, 4).Line(-half + 60, 4).Curve(-half - 96, 30, -half - 90, 236).Close());
            p.Solid(hull, paint, 14);
            p.Within(hull, p => p.Fill(Craft.Box(0, 34, (half * 2) + 300, 16), Things.Gold));
            // Follows the upper edge of the hull once more, so its points have to change with
            // those above. Outside Within it keeps its full width of 14.
            p.Stroke(Shape.Draw(o => o.Move(-half - 90, 236).Curve(-half - 40, 150, -half + 10, 140).Line(half - 10, 140).Curve(half + 40, 150, half + 90, 236)), Things.Gold, 14);
            foreach (var seat in OpenVehicle.Row(seats, 90))
                p.Fill(Shape.Circle(seat, 17), paint.Lighter(0.45f));
            Bars(p, seats, 140);
        })
        {
            Going = Going.Floats,
        }, 120, 126, (p, paint) =>
        {
            // Both rods meet at (0, ShipHeight), where the ship hangs. Five seats make half 304,
            // so the rods start near -243 and 243, where the wall drawn next hides their feet.
            foreach (var side in new[] { -1, 1 })
                p.Stroke(Shape.Draw(o => o.Move(side * half * 0.8f, 120).Line(0, ShipHeight)), s_rod, 15);
            p.Fill(Craft.Box(0, 130, (half * 2) - 10, 100, 20), paint.Darker(0.4f));
            Backrests(p, seats, 244);
        });
    }

    /// <summary>A car of a roller coaster.</summary>
    public static OpenVehicle CoasterCar(int seats = 2, Color? color = null)
    {
        var (paint, half) = (color ?? Colors.Green, (seats * Step / 2) + 22);
        return OpenVehicle.Of(seats, paint, () => new(paint, new((half * 2) + 40, 150), (p, paint) =>
        {
            // This bar is seats * Step + 88 long, while CoasterLength sets the cars seats * Step +
            // 74 apart. With two seats that is 312 against 298, so the bars of neighbours overlap
            // by 14 and the train shows no gaps.
            p.Fill(Craft.Box(0, 30, (half * 2) + 44, 14, 7), VehicleParts.Rubber);
            // Drawn before the body, which hides the lower ends of the bars.
            Bars(p, seats, 126);
            var body = Shape.Draw(o => o.Move(-half, 34).Line(-half, 120).Curve(-half, 134, -half + 14, 134).Line(half - 44, 126).Curve(half + 4, 120, half + 12, 66).Line(half + 8, 34).Close());
            p.Solid(body, paint, 11);
            p.Within(body, p => p.Fill(Shape.Draw(o => o.Move(-half - 10, 62).Line(half - 50, 62).Line(half + 20, 92).Line(half + 20, 76).Line(half - 44, 46).Line(-half - 10, 46).Close()), Color.White.WithAlpha(0.85f)));
        })
        {
            Wheels = [new(-half + 34, 17), new(half - 34, 17)],
        }, 96, 112, (p, paint) =>
        {
            p.Fill(Shape.Box(new(-half + 4, 50, (half * 2) - 44, 100), 18), paint.Darker(0.4f));
            Backrests(p, seats, 220);
        });
    }

    private static void Tub(Painter p, float half, Color paint)
    {
        // The edge is at 122, and the band on it covers 113 to 131. Both callers pass 110 as their
        // rim, just below that band.
        var tub = Shape.Draw(o => o.Move(-half, 122).Curve(-half + 2, 14, -half * 0.5f, 10).Line(half * 0.5f, 10).Curve(half - 2, 14, half, 122).Close());
        p.Solid(tub, paint, 11);
        p.Within(tub, p => p.Fill(Craft.Box(0, 66, half * 2, 18), Color.White.WithAlpha(0.8f)));
        p.Fill(Craft.Box(0, 122, (half * 2) + 12, 18, 9), paint.Darker(0.25f));
    }

    /// <summary>What keeps everybody in the seat, with a soft roll in the middle.</summary>
    private static void Bars(Painter p, int seats, float rim)
    {
        // Each bar is 88 wide in a step of 112, which leaves 24 between neighbours. Its feet are
        // at rim - 14 and its roll at rim + 14: a rim of 126 gives 112 and 140.
        foreach (var seat in OpenVehicle.Row(seats, rim))
        {
            p.Stroke(Shape.Draw(o => o.Move(seat.X - 44, rim - 14).Curve(seat.X - 44, rim + 14, seat.X - 40, rim + 14, seat.X - 26, rim + 14).Line(seat.X + 26, rim + 14).Curve(seat.X + 40, rim + 14, seat.X + 44, rim + 14, seat.X + 44, rim - 14)), s_rod, 9);
            p.Solid(Craft.Box(seat.X, rim + 14, 56, 16, 8), VehicleParts.Rubber, 4);
        }
    }
}

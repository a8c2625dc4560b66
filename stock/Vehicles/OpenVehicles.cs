/*
 * Builds vehicles whose length follows from the number of seats. Most methods work out half, half
 * the length, and draw with x = 0 in the middle and y = 0 on the ground; OpenVehicle.Of scales the
 * result by Vehicle.Scale, as the public lengths here do themselves. Of gets a maker for the
 * front, the heights of floor and rim, and a painter for the back. It keeps what it made by the
 * calling method's name, seats and paint, so a drawing may depend on nothing else. The rim has to
 * stay below the front's upper edge, or laps would show.
 */
namespace Tovana.Stock;

/// <summary>Open vehicles with as many seats as one likes. They look to the right.</summary>
public static partial class OpenVehicles
{
    private const float Step = OpenVehicle.SeatStep;

    /// <summary>
    /// In drawing units, before Vehicle.Scale. The radius serves twice: as the height of a wheel's
    /// middle in Cart, and as the size that CartWheel asks for.
    /// </summary>
    private const float GondolaHeight = 270, ShipHeight = 620, CartWheelRadius = 60;

    /// <summary>How far above its lower edge a gondola hangs.</summary>
    public static float GondolaHangs => GondolaHeight * Vehicle.Scale;

    /// <summary>How far above its lower edge a swinging ship hangs.</summary>
    public static float ShipHangs => ShipHeight * Vehicle.Scale;

    /// <summary>From one car of a coaster to the next.</summary>
    public static float CoasterLength(int seats) => ((seats * Step) + 74) * Vehicle.Scale;

    private static readonly Color s_cushion = Color.Rgb(0xFFE3A6), s_rod = Color.Rgb(0x9AA5B8);

    /// <summary>A railway wagon, to be drawn by the engine "train".</summary>
    public static OpenVehicle Wagon(int seats = 3, Color? color = null)
    {
        // Three seats give half = (3 * 112 + 60) / 2 = 198. The outer seats are at -112 and 112,
        // which leaves 86 from each of them to the end of the wagon.
        var (paint, half) = (color ?? Colors.Blue, ((seats * Step) + 60) / 2);
        return OpenVehicle.Of(seats, paint, () => new(paint, new((half * 2) + 24, 160), (p, paint) =>
        {
            p.Solid(Shape.Box(new(-half - 12, 46, (half * 2) + 24, 32), 10), VehicleParts.Rubber, 8);
            p.Solid(Shape.Box(new(-half, 72, half * 2, 82), 14), paint, 10);
            p.Fill(Craft.Box(0, 152, (half * 2) + 16, 20, 10), paint.Darker(0.3f));
            foreach (var seat in OpenVehicle.Row(seats, 112))
                p.Fill(Shape.Circle(seat, 13), Colors.Yellow);
        })
        {
            // The wheels are placed from the ends, so only the gap in the middle grows with the
            // seats: -150, -76, 76 and 150 for three.
            Wheels = [new(-half + 48, 32), new(-half + 122, 32), new(half - 122, 32), new(half - 48, 32)],
            WheelLooks = RailVehicles.Wheels,
        }, 108, 150, (p, paint) =>
        {
            p.Fill(Shape.Box(new(-half + 6, 80, (half * 2) - 12, 124), 16), paint.Darker(0.38f));
            p.Fill(Craft.Box(0, 200, (half * 2) - 4, 18, 9), paint.Darker(0.18f));
            Backrests(p, seats, 240);
        });
    }

    /// <summary>A railway wagon for goods: they lie on it between its posts, as long as the given number of seats.</summary>
    public static OpenVehicle FlatWagon(int seats = 2, Color? color = null)
    {
        var (paint, half) = (color ?? Colors.Green, ((seats * Step) + 60) / 2);
        // Floor and rim are both 92, a little under the body's upper edge at 98, so the front
        // hides the lowest 6 of what lies there.
        return OpenVehicle.Of(seats, paint, () => new(paint, new((half * 2) + 24, 100), (p, paint) =>
        {
            p.Solid(Shape.Box(new(-half - 12, 40, (half * 2) + 24, 26), 10), VehicleParts.Rubber, 8);
            p.Solid(Shape.Box(new(-half, 58, half * 2, 40), 10), paint, 10);
        })
        {
            Wheels = [new(-half + 48, 30), new(half - 48, 30)],
            WheelLooks = RailVehicles.Wheels,
        }, 92, 92, (p, paint) =>
        {
            // The posts belong to the back, so the goods are seen before them. With its middle at
            // half - 8 and a width of 16, each post is flush with the end of the wagon.
            foreach (var side in new[] { -1, 1 })
                p.Solid(Craft.Box(side * (half - 8), 150, 16, 170, 8), paint.Darker(0.2f), 6);
        });
    }

    /// <summary>
    /// Flat and strong, for somebody heavy. Its two large wheels are "round", "square" or "orange" slices, and null takes them off:
    /// <c>ride.Front.Skeleton.SetAttachment("wheel1", "square")</c>.
    /// </summary>
    public static OpenVehicle Cart(int seats = 2, Color? color = null)
    {
        var (paint, half) = (color ?? Colors.Wood, ((seats * Step) + 100) / 2);
        // The picture has its middle at 0, so the bar on the right decides the width of both
        // sides: with two seats half is 162, the bar ends at 240, and a width of 494 leaves 247.
        return OpenVehicle.Of(seats, paint, () => new(paint, new((half * 2) + 170, 160), (p, paint) =>
        {
            // The bar by which it is pulled.
            p.Stroke(Shape.Draw(o => o.Move(half - 10, 96).Line(half + 70, 132)), paint.Darker(0.35f), 14);
            p.Fill(Craft.Box(half + 70, 132, 16, 44, 8), paint.Darker(0.35f));
            p.Solid(Craft.Box(0, 108, half * 2, 44, 10), paint, 12);
            // The grooves keep their distance of 70 and grow in number with the length: -112, -42,
            // 28 and 98 for two seats.
            for (var x = -half + 50; x < half - 10; x += 70)
                p.Fill(Craft.Box(x, 112, 6, 30, 3), paint.Darker(0.2f));
            foreach (var side in new[] { -1, 1 })
                p.Fill(Craft.Box(side * (half - 18), 108, 14, 44, 4), Colors.Steel);
        })
        {
            // With its middle at CartWheelRadius, a wheel of that radius just touches the ground
            // at 0.
            Wheels = [new(-half + 70, CartWheelRadius), new(half - 70, CartWheelRadius)],
            WheelLooks = CartWheels.All,
        }, 128, 128, (p, paint) => p.Fill(Craft.Box(0, 126, (half * 2) - 16, 20, 8), paint.Darker(0.3f)));
    }

    /// <summary>One of the wheels that a <see cref="Cart"/> can have, alone: "round", "square" or "orange".</summary>
    public static Picture CartWheel(string look) => CartWheels.All(CartWheelRadius).First(wheel => wheel.Name == look).Sprite!.Picture!;

    /// <summary>A car without a roof, as long as it has to be.</summary>
    public static OpenVehicle LongCar(int seats = 4, Color? color = null)
    {
        var (paint, half) = (color ?? Colors.Red, (seats * Step / 2) + 14);
        // The ends stick out unequally, while 0 stays the middle of the seats. Four seats give
        // half 238, rear -294 and nose 368, so the picture is 736 wide, twice the farther end.
        var (rear, nose) = (-half - 56, half + 130);
        return OpenVehicle.Of(seats, paint, () => new(paint, new(Math.Max(-rear, nose) * 2, 180), (p, paint) =>
        {
            // The windscreen comes first, so that the hull, whose edge is at 144, hides its foot
            // at 132.
            p.Stroke(Shape.Draw(o => o.Move(half + 2, 132).Line(half - 22, 214)), s_rod, 10);
            var hull = Shape.Draw(o => o.Move(rear, 60).Curve(rear - 4, 140, rear + 30, 144).Line(half, 144).Curve(nose - 20, 142, nose, 96).Line(nose, 52).Curve(nose, 30, nose - 24, 30).Line(rear + 24, 30).Curve(rear, 30, rear, 60).Close());
            p.Solid(hull, paint, 14);
            p.Within(hull, p => p.Fill(Shape.Box(new(rear, 72, nose - rear, 12)), Color.White.WithAlpha(0.75f)));
            p.Fill(Craft.Box((rear + half) / 2, 146, half - rear - 20, 16, 8), paint.Darker(0.28f));
            p.Fill(Shape.Ellipse(Rect.Around(new(nose - 12, 98), new(26, 34))), Color.Rgb(0xFFF1A8));
            p.Fill(Craft.Box(rear + 6, 104, 12, 28, 6), Color.Rgb(0xFFD0C0));
        })
        {
            Wheels = [new(rear + 68, 40), new(nose - 76, 40)],
            Exhaust = new(rear - 10, 34),
        }, 118, 128, (p, paint) =>
        {
            p.Fill(Shape.Box(new(-half - 10, 60, half * 2, 112), 20), paint.Darker(0.4f));
            Backrests(p, seats, 236);
        }, hasBelts: true);
    }

    /// <summary>A sleigh on golden runners.</summary>
    public static OpenVehicle Sleigh(int seats = 2, Color? color = null)
    {
        var (paint, half) = (color ?? Colors.Red, (seats * Step / 2) + 20);
        return OpenVehicle.Of(seats, paint, () => new(paint, new((half * 2) + 170, 230), (p, paint) =>
        {
            var runner = Shape.Draw(o => o.Move(-half - 34, 26).Curve(-half - 34, 8, -half, 8).Line(half + 40, 8).Curve(half + 96, 10, half + 92, 58).Curve(half + 84, 82, half + 62, 66));
            foreach (var x in new[] { -half * 0.62f, half * 0.62f })
                p.Fill(Craft.Box(x, 34, 13, 56, 5), Things.Gold.Darker(0.18f));
            p.Stroke(runner, Things.Gold, 14);
            var body = Shape.Draw(o => o.Move(-half - 44, 196).Curve(-half - 10, 160, -half + 14, 148).Line(half - 26, 140).Curve(half + 20, 138, half + 42, 196).Curve(half + 92, 190, half + 50, 84).Curve(half + 30, 48, half - 20, 48).Line(-half + 16, 48).Curve(-half - 48, 54, -half - 44, 196).Close());
            p.Solid(body, paint, 12);
            // Traces the upper edge of the body in gold, with its tips at 192 and 194 instead of
            // 196. It repeats the body's points, so both have to change together.
            p.Stroke(Shape.Draw(o => o.Move(-half - 42, 192).Curve(-half - 10, 160, -half + 14, 148).Line(half - 26, 140).Curve(half + 20, 138, half + 42, 194)), Things.Gold, 11);
            foreach (var seat in OpenVehicle.Row(seats, 96))
                p.At(Craft.Turned(seat.X, seat.Y, 0, 1), static p => p.Fill(Shape.Star(6, 20, 9), Color.White.WithAlpha(0.9f)));
        })
        {
            Going = Going.Floats,
        }, 102, 124, (p, paint) =>
        {
            p.Fill(Shape.Draw(o => o.Move(-half, 90).Line(-half - 46, 190).Curve(-half - 58, 262, -half - 10, 256).Line(half + 4, 172).Line(half + 10, 90).Close()), paint.Darker(0.36f));
            Backrests(p, seats, 236);
        });
    }

    /// <summary>A rowing boat, to be put on water.</summary>
    public static OpenVehicle Boat(int seats = 3, Color? color = null)
    {
        var (paint, half) = (color ?? Colors.Wood, (seats * Step / 2) + 10);
        return OpenVehicle.Of(seats, paint, () => new(paint, new((half * 2) + 150, 180), (p, paint) =>
        {
            // The edge sags from both tips to 134 in the middle. The back has the same tips but
            // rises to 188, and between the two edges one looks into the boat. Hull, trim and back
            // must therefore agree on the tips.
            var hull = Shape.Draw(o => o.Move(-half - 66, 168).Curve(-half, 136, 0, 134).Curve(half, 136, half + 74, 176).Curve(half + 50, 20, half - 30, 4).Line(-half + 30, 4).Curve(-half - 52, 20, -half - 66, 168).Close());
            p.Solid(hull, paint, 12);
            p.Within(hull, p =>
            {
                foreach (var y in new[] { 46, 88 })
                    p.Stroke(Shape.Draw(o => o.Move(-half - 80, y + 22).Curve(0, y - 18, half + 80, y + 26)), paint.Darker(0.2f), 6);
            });
            p.Stroke(Shape.Draw(o => o.Move(-half - 66, 168).Curve(-half, 136, 0, 134).Curve(half, 136, half + 74, 176)), paint.Sunny(0.45f), 15);
        })
        {
            Going = Going.Floats,
        }, 96, 120, (p, paint) => p.Fill(Shape.Draw(o => o.Move(-half - 66, 168).Curve(-half, 190, 0, 188).Curve(half, 190, half + 74, 176).Line(half, 80).Line(-half, 80).Close()), paint.Darker(0.42f)), needsLifeJackets: true);
    }

    /// <summary>
    /// Looks like a whale, and swallows the rubbish of the sea: with "work" it opens its mouth. "rake", "sieve", "propeller", "panel" and "coat" can be
    /// taken off; without its coat it is of plain steel.
    /// </summary>
    public static OpenVehicle WhaleShip(Color? color = null)
    {
        var paint = color ?? Color.Rgb(0x4A9BE0);
        // With the seats fixed at two, only the paint tells one whale ship from another in what Of
        // keeps, and Ship runs just when that paint is new.
        return OpenVehicle.Of(2, paint, () => WhaleShips.Ship(paint), WhaleShips.Floor, WhaleShips.Deck, WhaleShips.Back);
    }

    /// <summary>The basket of a hot-air balloon, and the balloon above it.</summary>
    public static OpenVehicle Balloon(int seats = 3, Color? color = null)
    {
        var (paint, half) = (color ?? Colors.Red, (seats * Step / 2) + 12);
        // A larger one would reach beyond its picture.
        var (straw, radius) = (Color.Rgb(0xD9A05B), Math.Clamp(half * 1.25f, 190, 280));
        // Three seats give half 180, radius 225, middle 555 and a top at 780. One seat would give
        // a radius of 85, which is raised to 190; four would give 295, which is held at 280.
        var middle = 330 + radius;
        // The front is only the basket, of straw whatever the paint. The balloon belongs to the
        // back and so stands behind the riders.
        return OpenVehicle.Of(seats, paint, () => new(paint, new(radius * 2, middle + radius), (p, _) =>
        {
            var basket = Shape.Draw(o => o.Move(-half, 126).Line(-half + 14, 20).Curve(-half + 16, 4, -half + 34, 4).Line(half - 34, 4).Curve(half - 16, 4, half - 14, 20).Line(half, 126).Close());
            p.Solid(basket, straw, 12);
            p.Within(basket, p =>
            {
                // Laid like bricks: every other row starts 17, half a step, farther right. What
                // sticks out at the sides is cut by Within.
                for (var row = 0; row < 5; row++)
                    for (var x = -half + (row % 2 * 17); x < half; x += 34)
                        p.Fill(Craft.Box(x, 18 + (row * 24), 22, 15, 6), straw.Sunny(0.3f));
            });
            p.Fill(Craft.Box(0, 128, (half * 2) + 14, 24, 12), straw.Darker(0.25f));
        })
        {
            Going = Going.Flies,
        }, 58, 114, (p, paint) =>
        {
            // Each rope keeps its share of the width at both ends. It stops at 0.78 of the radius
            // below the middle, where the skin, which starts at 0.96 and is drawn later, hides its
            // end.
            foreach (var share in new[] { -1f, -0.34f, 0.34f, 1 })
                p.Stroke(Shape.Draw(o => o.Move(share * (half - 6), 120).Line(share * radius * 0.5f, middle - (radius * 0.78f))), straw.Darker(0.4f), 6);
            p.Fill(Craft.Box(0, 134, (half * 2) - 10, 60, 14), straw.Darker(0.45f));
            var skin = Shape.Draw(o => o.Move(-radius * 0.42f, middle - (radius * 0.96f)).Curve(-radius * 1.06f, middle - (radius * 0.5f), -radius, middle + (radius * 0.1f)).Curve(-radius * 0.94f, middle + radius, 0, middle + radius).Curve(radius * 0.94f, middle + radius, radius, middle + (radius * 0.1f)).Curve(radius * 1.06f, middle - (radius * 0.5f), radius * 0.42f, middle - (radius * 0.96f)).Close());
            p.Solid(skin, paint, 14);
            p.Within(skin, p =>
            {
                // A narrower ellipse in the balloon's own paint lies on the yellow one and leaves
                // two curved yellow bands. Both ellipses reach out of the skin at top and bottom,
                // so Within has to cut them.
                p.Fill(Shape.Ellipse(new(-radius * 0.66f, middle - (radius * 1.3f), radius * 1.32f, radius * 2.32f)), Colors.Yellow);
                p.Fill(Shape.Ellipse(new(-radius * 0.27f, middle - (radius * 1.3f), radius * 0.54f, radius * 2.32f)), paint);
                p.At(Craft.Turned(-radius * 0.7f, middle + (radius * 0.42f), -32), p => p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new(radius * 0.15f, radius * 0.56f))), Color.White.WithAlpha(0.35f)));
            });
            p.Fill(Craft.Box(0, middle - (radius * 0.96f), radius * 0.9f, 20, 10), paint.Darker(0.3f));
        });
    }

    private static void Backrests(Painter p, int seats, float top)
    {
        // Row gives the middle of each rest, 52 below top. With top 240 the dark shape reaches
        // from 134 to 242 and the cushion from 148 to 238, which leaves an edge of 4 above and 14
        // below. Neighbours are 14 apart.
        foreach (var seat in OpenVehicle.Row(seats, top - 52))
        {
            p.Fill(Craft.Box(seat.X, seat.Y, Step - 14, 108, 30), s_cushion.Darker(0.14f));
            p.Fill(Craft.Box(seat.X, seat.Y + 5, Step - 26, 90, 24), s_cushion);
        }
    }
}

/*
 * Describes road vehicles that Vehicle.Make turns into skeletons, and offers small drawings to lay
 * on them. Car and Van take such a drawing as a delegate: Car calls it before its body and Van
 * after, which decides how much of it stays visible. Hull and Lights are shared, so a change to
 * either shows on every vehicle here. Windows are listed from the front, because Make numbers the
 * seats in that order.
 */
namespace Tovana.Stock;

/// <summary>What drives on roads.</summary>
internal static class RoadVehicles
{
    public static Vehicle Car(Color paint, Action<Painter>? roof = null) => new(paint, new(330, 200), (p, paint) =>
    {
        // Drawn first, so the cabin hides the foot of whatever stands on it: the Siren reaches
        // from 179 to 209, and the cabin ends at 184. With null the roof stays bare.
        roof?.Invoke(p);
        p.Fill(Shape.Draw(static o => o.Move(-122, 96).Curve(-112, 180, -60, 184).Line(46, 184).Curve(92, 180, 112, 96).Close()), paint);
        Hull(p, new(-156, 28, 312, 80), 34, paint);
        Lights(p, 150, -152, 78);
    })
    {
        Wheels = [new(-94, 35), new(94, 35)],
        Windows = [new(16, 104, 64, 58), new(-86, 104, 80, 58)],
        Door = new(-64, 38, 68, 62),
        HasGlassDoor = false,
        Exhaust = new(-166, 34),
        Load = new(0, 184),
    };

    /// <summary>Without a roof: one sees its seats, and whoever sits in them feels the wind.</summary>
    public static Vehicle OpenCar(Color paint) => new(paint, new(330, 170), static (p, paint) =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(86, 100).Line(58, 158)), VehicleParts.Rubber, 9);
        foreach (var x in new[] { -74f, 0 })
            p.Solid(Craft.Box(x, 116, 26, 70, 12), Color.Rgb(0xF3D9B1), 6);
        // The hull comes after the seats, which start at 81, so that only what rises above its top
        // at 108 is seen.
        Hull(p, new(-156, 28, 312, 80), 34, paint);
        Lights(p, 150, -152, 78);
    })
    {
        Wheels = [new(-94, 35), new(94, 35)],
        Door = new(-34, 38, 76, 62),
        HasGlassDoor = false,
        Exhaust = new(-166, 34),
        Load = new(0, 108),
    };

    public static Vehicle Bus(Color paint) => new(paint, new(500, 270), static (p, paint) =>
    {
        Hull(p, new(-240, 34, 480, 216), 40, paint);
        p.Fill(Shape.Box(new(-240, 104, 480, 14)), Color.White.WithAlpha(0.8f));
        Lights(p, 232, -236, 76);
    })
    {
        Wheels = [new(-136, 38), new(96, 38)],
        Windows = [new(52, 134, 74, 84), new(-42, 134, 80, 84), new(-136, 134, 80, 84), new(-220, 134, 70, 84)],
        Door = new(144, 44, 72, 180),
        Exhaust = new(-250, 40),
        Load = new(0, 250),
    };

    /// <summary>With room on its back for whatever it shall carry.</summary>
    public static Vehicle Truck(Color paint) => new(paint, new(440, 240), static (p, paint) =>
    {
        p.Fill(Shape.Box(new(-212, 40, 300, 34), 10), VehicleParts.Rubber.Lighter(0.15f));
        p.Solid(Shape.Box(new(-212, 70, 268, 62), 12), paint.Lighter(0.35f), 9);
        p.Fill(Shape.Draw(static o => o.Move(70, 110).Line(70, 206).Curve(70, 226, 92, 226).Line(140, 226).Curve(164, 224, 178, 130).Close()), paint);
        Hull(p, new(70, 38, 142, 100), 22, paint);
        // With a back of -400 the rear light lands at -392, outside the -220 to 220 that a width
        // of 440 covers.
        Lights(p, 206, -400, 84);
    })
    {
        Wheels = [new(138, 38), new(-146, 38), new(-62, 38)],
        Windows = [new(88, 134, 64, 70)],
        Door = new(84, 78, 66, 46),
        HasGlassDoor = false,
        Exhaust = new(60, 228),
        Load = new(-80, 172),
    };

    /// <summary>A high one with something on its side.</summary>
    public static Vehicle Van(Color paint, Action<Painter> sign) => new(paint, new(400, 260), (p, paint) =>
    {
        p.Fill(Shape.Draw(static o => o.Move(60, 110).Line(60, 210).Curve(62, 232, 84, 232).Line(118, 232).Curve(150, 230, 172, 130).Close()), paint);
        p.Fill(Shape.Box(new(-196, 60, 268, 176), 22), paint);
        Hull(p, new(-196, 34, 388, 96), 26, paint);
        // Comes after panel and hull, so that it lies on the van's side. Cross and Ladder are both
        // centred on x -100 and fit the panel, which runs from -196 to 72.
        sign(p);
        Lights(p, 186, -192, 86);
    })
    {
        Wheels = [new(-118, 38), new(116, 38)],
        Windows = [new(82, 138, 62, 70)],
        Door = new(6, 48, 62, 152),
        Lamp = new(100, 231),
        Load = new(-60, 236),
    };

    /// <summary>Presses a fast car to the road.</summary>
    public static void Spoiler(Painter p)
    {
        // The post starts at 100, below the top of Car's hull at 108, so as a roof drawing it
        // seems to grow out of the body.
        p.Fill(Craft.Box(-138, 122, 10, 44), VehicleParts.Rubber);
        p.Solid(Craft.Box(-142, 148, 62, 16, 7), Colors.Yellow, 5);
        p.Fill(Craft.Box(0, 190, 44, 20, 6), Colors.Yellow);
    }

    public static void Siren(Painter p) => Siren(p, 14, 182);

    public static void Siren(Painter p, float x, float y)
    {
        p.Fill(Craft.Box(x, y + 12, 48, 30, 12), Color.Rgb(0x58B7FF));
        p.Fill(Craft.Box(x - 10, y + 16, 10, 14, 5), Color.White.WithAlpha(0.7f));
    }

    public static void Cross(Painter p)
    {
        p.Fill(Shape.Circle(new(-100, 158), 46), Colors.Red);
        p.Fill(Craft.Box(-100, 158, 58, 20, 5), Color.White);
        p.Fill(Craft.Box(-100, 158, 20, 58, 5), Color.White);
    }

    public static void Ladder(Painter p)
    {
        foreach (var y in new[] { 136, 196 })
            p.Fill(Craft.Box(-100, y, 170, 11, 5), VehicleParts.Metal);
        // Rungs stand at -168, -134, -100, -66 and -32; the next would be at 2, past the end of
        // the rails at -15.
        for (var x = -168; x <= -30; x += 34)
            p.Fill(Craft.Box(x, 166, 10, 58, 5), VehicleParts.Metal);
    }

    /// <summary>The lower part, with a shade along its lower edge.</summary>
    private static void Hull(Painter p, Rect area, float rounding, Color paint)
    {
        p.Solid(Shape.Box(area, rounding), paint, 14);
        // A pale strip 14 below area.Top. Being 60 narrower than the hull, it leaves 30 at each
        // end and keeps clear of the rounded corners.
        p.Fill(Craft.Box(area.Center.X, area.Top - 14, area.Width - 60, 8, 4), Color.White.WithAlpha(0.25f));
    }

    private static void Lights(Painter p, float front, float back, float y)
    {
        // Both lights are centred 8 inward of the ends given: a front of 150 puts the lamp's
        // middle at 142.
        p.Fill(Shape.Ellipse(Rect.Around(new(front - 8, y), new(20, 30))), Color.Rgb(0xFFF1A8));
        p.Fill(Craft.Box(back + 8, y, 12, 28, 6), Color.Rgb(0xC93A3A));
    }
}

/*
 * Builds the separate pieces of a vehicle seen from the side, each through BodyParts.Part with a
 * name, a picture size, a pivot and a painter. The pivot is a fraction of the picture and marks
 * the origin that the painter draws around, so size, pivot and coordinates must change together. Y
 * grows upwards, and later fills cover earlier ones. Frame and Door read the same Vehicle, which
 * keeps their glass alike.
 */
namespace Tovana.Stock;

/// <summary>Draws the parts that all vehicles share.</summary>
internal static class VehicleParts
{
    public const int Spokes = 5;

    public static readonly Color Rubber = Color.Rgb(0x4A4452), Glass = Color.Rgb(0xC4E9FA), Dark = Color.Rgb(0x5B4A62), Metal = Color.Rgb(0xDDE3EC);

    private const float Rim = 7;

    /// <summary>The whole body with its windows, and the dark inside behind the door.</summary>
    public static Attachment Frame(Vehicle vehicle, Color paint) => BodyParts.Part("frame", vehicle.Size.X + 40, vehicle.Size.Y + 80, new(0.5f, 40 / (vehicle.Size.Y + 80)), p =>
    {
        vehicle.Draw(p, paint);
        if (vehicle.Door is { } door)
            p.Fill(Shape.Box(door, 14), Dark);
        foreach (var window in vehicle.Windows)
        {
            // The rim grows by 7 on each side and its rounding by as much, so the border stays
            // equally wide around the corners: a window of 100 by 80 gets a rim of 114 by 94.
            var rim = new Rect(window.X - Rim, window.Y - Rim, window.Width + (2 * Rim), window.Height + (2 * Rim));
            p.Fill(Shape.Box(rim, vehicle.WindowRounding + Rim), paint.Darker(0.16f));
            var glass = Shape.Box(window, vehicle.WindowRounding);
            p.Fill(glass, Glass);
            p.Within(glass, p => p.At(Craft.Turned(window.Center.X - (window.Width * 0.16f), window.Center.Y, -24), p => p.Fill(Craft.Box(0, 0, window.Width * 0.2f, window.Height * 2), Color.White.WithAlpha(0.45f))));
        }
    });

    /// <summary>The origin is the lower end of its front edge, on which it turns.</summary>
    public static Attachment Door(Rect door, Vehicle vehicle, Color paint) => BodyParts.Part("door", door.Width + 8, door.Height + 8, new((door.Width + 4) / (door.Width + 8), 4 / (door.Height + 8)), p =>
    {
        var size = door.Size;
        p.Fill(Shape.Box(new(-size.X - 2, -2, size.X + 4, size.Y + 4), 15), paint.Darker(0.2f));
        p.Fill(Shape.Box(new(-size.X + 3, 3, size.X - 6, size.Y - 6), 11), paint.Lighter(0.1f));
        if (vehicle.HasGlassDoor)
            p.Fill(Shape.Box(new(-size.X * 0.8f, size.Y * 0.5f, size.X * 0.6f, size.Y * 0.38f), vehicle.WindowRounding), Glass);
        // The handle sits near the edge away from the hinge. Glass begins at half the height, so
        // with it the handle drops from 0.76 to 0.36 of the height to stay below the pane.
        p.Fill(Craft.Box(-size.X * 0.76f, size.Y * (vehicle.HasGlassDoor ? 0.36f : 0.76f), 14, 7, 3), Metal);
    });

    public static Attachment Wheel(float radius) => BodyParts.Part("wheel", (radius * 2) + 8, (radius * 2) + 8, new(0.5f, 0.5f), p =>
    {
        p.Fill(Shape.Circle(radius), Rubber);
        p.Fill(Shape.Circle(radius * 0.62f), Metal);
        for (var i = 0; i < Spokes; i++)
        {
            // With a radius of 50 the five discs lie 20 from the centre, 72 degrees apart, and
            // measure 5.5: clear of the hub at 8.5 and inside the metal at 31.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Spokes);
            p.Fill(Shape.Circle(new Vector2(cos, sin) * radius * 0.4f, radius * 0.11f), Rubber.Lighter(0.35f));
        }
        p.Fill(Shape.Circle(radius * 0.17f), Rubber.Lighter(0.2f));
    });

    public static Attachment Rotor(float width) => BodyParts.Part("rotor", width + 10, 40, new(0.5f, 0.5f), p =>
    {
        p.Solid(Craft.Box(0, 0, width, 14, 7), Dark, 4);
        // A quarter of the width, but at most 46: 30 for a rotor of 120, and 46 from 184 on.
        p.Fill(Craft.Box(0, 0, MathF.Min(46, width / 4), 26, 10), Rubber);
    });

    public static Attachment Lamp() => BodyParts.Part("lamp", 56, 40, new(0.5f, 0.1f), static p => RoadVehicles.Siren(p, 0, 0));

    public static Attachment Smoke() => BodyParts.Part("exhaust", 120, 120, new(0.5f, 0.5f), static p =>
    {
        foreach (var (x, y, size) in new[] { (-18f, -6f, 24f), (16, -8, 26), (0, 14, 26) })
            p.Fill(Shape.Circle(new(x, y), size), Color.White.WithAlpha(0.9f));
    });

    /// <summary>
    /// The pivot at 0.9 leaves 180 of the 200 units below the origin, enough for the tip at -160.
    /// The part name is the same as that of Smoke.
    /// </summary>
    public static Attachment Flame() => BodyParts.Part("exhaust", 160, 200, new(0.5f, 0.9f), static p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-42, 10).Curve(-62, -60, 0, -160).Curve(62, -60, 42, 10).Close()), Colors.Orange);
        p.Fill(Shape.Draw(static o => o.Move(-24, 10).Curve(-34, -40, 0, -102).Curve(34, -40, 24, 10).Close()), Colors.Yellow);
    });
}

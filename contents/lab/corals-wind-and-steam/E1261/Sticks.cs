namespace Tovana.Contents.Exp.E1261;

/// <summary>A tank with a narrow neck, and sticks to find out how full it is.</summary>
internal static class Sticks
{
    public const float Height = 460;

    /// <summary>Where the tank ends, and where its neck begins.</summary>
    public const float Floor = -158, Mouth = 272;

    private const float X = 90, Shoulder = 180, Width = 470, NeckWidth = 86;

    private static readonly Color s_wood = Color.Rgb(0xC98A4B), s_paint = Color.Rgb(0xFFCB45);

    /// <summary>All of them have the same room, so that one sees how long each is.</summary>
    public static Picture Long { get; } = Draw("long stick", static p => Stroke(p, 26, new(0, 222), new(0, -222)));

    public static Picture Short { get; } = Draw("short stick", static p => Stroke(p, 26, new(0, 95), new(0, -95)));

    public static Picture Bent { get; } = Draw("bent stick", static p => Stroke(p, 26, new(-70, 190), new(70, 70), new(-70, -60), new(40, -190)));

    public static Picture Thick { get; } = Draw("thick stick", static p =>
    {
        Stroke(p, 128, new(0, 66), new(0, -66));
        foreach (var size in new[] { 40, 20 })
            p.Stroke(Shape.Ellipse(Rect.Around(new(0, 66), new(size * 2, size))), s_wood.Darker(0.25f), 6);
    });

    /// <summary>The side of the bus from near. One looks through it into the tank.</summary>
    public static Picture Tank { get; } = Picture.Draw("tank of a bus", Backdrop.Width, Backdrop.Height, static p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), s_paint);
        p.Fill(Craft.Box(0, 292, Backdrop.Width, 22), Color.White.WithAlpha(0.85f));
        foreach (var (x, friend) in new (float, SkeletonData?)[] { (-980, null), (-590, BandTurtles.Yellow), (620, BandTurtles.Purple), (1000, null) })
            Window(p, new(x, 446), friend);
        p.Fill(Craft.Box(0, -470, Backdrop.Width, 180), s_paint.Darker(0.16f));
        p.Fill(Craft.Box(0, -540, Backdrop.Width, 160), Color.Rgb(0x8C8FA6));
        p.Fill(Shape.Circle(new(720, -430), 310), s_paint.Darker(0.3f));
        p.Fill(Shape.Circle(new(720, -460), 270), Color.Rgb(0x4A4660));
        p.Fill(Shape.Circle(new(720, -460), 150), Colors.Steel.Lighter(0.3f));
        var inside = Shape.Rounded(26, Outline(0));
        p.Fill(Shape.Rounded(40, Outline(20)), Colors.Steel);
        p.Fill(inside, Color.Rgb(0x5B5F7D));
        p.Within(inside, static p => p.Fill(Craft.Box(X - 130, 0, 70, 900), Color.White.WithAlpha(0.1f)));
        // The lid hangs open beside the neck.
        p.Solid(Craft.Box(X + 105, Mouth - 4, 96, 28, 14), Colors.Red, 6);
    });

    private static void Window(Painter p, Vector2 at, SkeletonData? friend)
    {
        p.Fill(Craft.Box(at.X, at.Y, 350, 250, 44), s_paint.Darker(0.2f));
        var glass = Craft.Box(at.X, at.Y, 322, 222, 32);
        p.Fill(glass, Color.Rgb(0xC4E9F8));
        p.Within(glass, p =>
        {
            if (friend is not null)
                p.Draw(friend.ToPicture(FacePart.Head, Mood.Glad, 230), Rect.Around(at - new Vector2(0, 24), new(210)));
        });
    }

    private static Vector2[] Outline(float rim) =>
    [
        new(X - (Width / 2) - rim, Floor - rim), new(X + (Width / 2) + rim, Floor - rim), new(X + (Width / 2) + rim, Shoulder + rim), new(X + (NeckWidth / 2) + rim, Shoulder + rim),
        new(X + (NeckWidth / 2) + rim, Mouth), new(X - (NeckWidth / 2) - rim, Mouth), new(X - (NeckWidth / 2) - rim, Shoulder + rim), new(X - (Width / 2) - rim, Shoulder + rim),
    ];

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw(name, 280, Height, draw);

    private static void Stroke(Painter p, float width, params Vector2[] way)
    {
        var line = Shape.Draw(o =>
        {
            o.Move(way[0].X, way[0].Y);
            foreach (var point in way.AsSpan(1))
                o.Line(point.X, point.Y);
        });
        p.Stroke(line, s_wood.Darker(0.22f), width);
        p.Stroke(line, s_wood.Lighter(0.1f), width * 0.6f);
    }
}

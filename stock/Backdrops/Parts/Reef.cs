namespace Tovana.Stock;

/// <summary>What grows and lies on the floor of the sea.</summary>
internal static class Reef
{
    /// <summary>The water of each lecture, near the surface and deep down.</summary>
    private static readonly (uint Top, uint Bottom)[] s_waters = [(0x7FD8EC, 0x2F8FC4), (0x84DAE8, 0x2E93BC), (0x8BCFF4, 0x3F83C6), (0x94DFF2, 0x3593D0)];

    public static void Depths(this Scenery s)
    {
        var (top, bottom) = s_waters[s.Light.Character.Hour];
        s.Fill(Shape.Box(Skies.All), Color.Rgb(top), Color.Rgb(bottom));
    }

    public static void Seaweed(this Scenery s, float x, float y, float height, Color color) => s.At(x, y, height / 300, s =>
    {
        foreach (var (left, size, bend) in new[] { (-30f, 0.7f, -1f), (34, 0.82f, 1), (0, 1, -1) })
        {
            s.At(left, 0, size * bend, size, s => s.Fill(Shape.Draw(o => o
                .Move(-13, 0).Curve(-50, 70, -10, 140).Curve(24, 200, 4, 300).Curve(52, 214, 22, 140).Curve(-14, 70, 16, 0).Close()), left == 0 ? color.Lighter(0.12f) : color));
        }
    });

    public static void Coral(this Scenery s, float x, float y, float size, Color color) => s.At(x, y, size, s =>
    {
        s.Line(color, 30, Shape.Draw(o => o
            .Move(0, 0).Line(0, 150)
            .Move(0, 50).Curve(-66, 60, -66, 130)
            .Move(0, 76).Curve(60, 84, 62, 168)
            .Move(-66, 96).Curve(-104, 104, -106, 150)
            .Move(62, 120).Curve(100, 124, 104, 158)));
        s.Line(color.Lighter(0.26f), 7, Shape.Draw(o => o
            .Move(6, 60).Line(6, 150).Move(-60, 104).Line(-60, 130).Move(68, 130).Line(68, 168)));
    });

    public static void Rock(this Scenery s, float x, float y, float width, float height, Color color) => s.At(x, y, 1, s =>
    {
        var half = width / 2;
        var rock = Shape.Soft(new(-half * 1.1f, -height * 0.16f), new(-half * 0.96f, height * 0.72f), new(-half * 0.2f, height * 1.16f), new(half * 0.7f, height * 0.9f), new(half * 1.12f, -height * 0.16f));
        s.Within(Shape.Box(new(-width, 0, width * 2, height * 1.4f)), s =>
        {
            s.Fill(rock, color.Darker(0.14f));
            s.Within(rock, s =>
            {
                s.Fill(rock.Move(width * 0.07f, height * 0.1f), color);
                s.Fill(rock.Move(width * 0.26f, height * 0.34f), color.Lighter(0.13f));
            });
        });
    });

    public static void Bubbles(this Scenery s, float x, float y, int count = 5)
    {
        for (var i = 0; i < count; i++)
        {
            var (left, top, radius) = (x + (i * 37 % 50) - 24, y + (i * 64), 9f + (i * 5 % 11));
            s.Circle(left, top, radius, Palette.White.WithAlpha(0.26f));
            s.Circle(left + (radius * 0.3f), top + (radius * 0.34f), radius * 0.3f, Palette.White.WithAlpha(0.8f));
        }
    }

    /// <summary>Light that falls through the surface.</summary>
    public static void SunRays(this Scenery s)
    {
        foreach (var (x, width) in new[] { (-820f, 130f), (-480, 210), (-60, 120), (330, 230), (760, 140) })
            s.Glow(Shape.Polygon(new(x, 540), new(x + width, 540), new(x + (width * 1.9f) - 260, -330), new(x - 330, -330)),
                Paint.Linear(new(0, 540), new(0, -300), Palette.White.WithAlpha(0.2f), Palette.White.WithAlpha(0)));
    }
}

namespace Tovana.Stock;

internal static class Fairground
{
    private static readonly Color[] s_colors = [Palette.Coral, Palette.Sun, Palette.Teal, Palette.Lilac, Palette.Orange, Palette.Blue, Palette.Rose, Palette.Sage];

    public static void FerrisWheel(this Scenery s, float x, float y, float radius)
    {
        var hub = new Vector2(x, y + (radius * 1.24f));
        s.Shadow(x, y, radius * 1.4f);
        foreach (var side in new[] { -1, 1 })
            s.Line(Palette.Slate, 14, hub, new(x + (side * radius * 0.5f), y));
        s.Line(Palette.Mist, 5, Shape.Draw(o =>
        {
            for (var i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 16);
                o.Move(hub.X - (cos * radius), hub.Y - (sin * radius)).Line(hub.X + (cos * radius), hub.Y + (sin * radius));
            }
        }));
        s.Line(Palette.Coral, 12, Shape.Circle(hub, radius));
        s.Line(Palette.Cream, 6, Shape.Circle(hub, radius * 0.8f));
        s.Circle(hub.X, hub.Y, radius * 0.13f, Palette.Sun);
        for (var lamp = 0; lamp < 24 && s.Light.IsDark; lamp++)
        {
            var (sin, cos) = MathF.SinCos(lamp * MathF.Tau / 24);
            s.Lamp(hub.X + (cos * radius), hub.Y + (sin * radius));
        }
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 8);
            s.At(hub.X + (cos * radius), hub.Y + (sin * radius), radius / 250, s =>
            {
                s.Box(-34, -62, 68, 40, 15, s_colors[i]);
                s.Box(-4, -30, 8, 32, 3, Palette.Slate);
                s.Fill(Shape.Rounded(9, new(-42, -20), new(0, 12), new(42, -20)), s_colors[i].Darker(0.12f));
            });
        }
    }

    private static void Lamp(this Scenery s, float x, float y)
    {
        s.Glow(Shape.Circle(new(x, y), 15), Palette.Lamplight.WithAlpha(0.3f));
        s.Glow(Shape.Circle(new(x, y), 7), Color.Rgb(0xFFF0B8));
    }

    /// <summary>A round tent with stripes and a flag.</summary>
    public static void BigTop(this Scenery s, float x, float y, float size, Color color) => s.At(x, y, size, s =>
    {
        s.Shadow(0, 0, 480);
        s.Flag(0, 400, 0.8f, Palette.Sun);
        var wall = Shape.Rounded(8, new(-200, 0), new(-190, 180), new(190, 180), new(200, 0));
        var roof = Shape.Draw(o => o.Move(-236, 176).Curve(-70, 250, 0, 420).Curve(70, 250, 236, 176).Close());
        foreach (var (part, top) in new[] { (wall, 180f), (roof, 420) })
        {
            s.Fill(part, Palette.Cream);
            s.Within(part, s =>
            {
                for (var i = -3; i <= 3; i++)
                    s.Fill(part == wall
                        ? Shape.Box(new((i * 66) - 16, 0, 33, 190))
                        : Shape.Polygon(new(0, top + 10), new((i * 74) - 20, 170), new((i * 74) + 20, 170)), color);
            });
        }
        for (var i = 0; i < 12; i++)
        {
            s.Circle(-214 + (i * 39), 172, 21, i % 2 == 0 ? color.Darker(0.08f) : Palette.Butter);
            if (s.Light.IsDark)
                s.Lamp(-214 + (i * 39), 190);
        }
        s.Fill(Shape.Draw(o => o.Move(-50, 0).Curve(-44, 100, 0, 148).Curve(44, 100, 50, 0).Close()), Palette.Navy.Lighter(0.12f));
    });

    public static void Stall(this Scenery s, float x, float y, Color color) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 340);
        s.Box(-138, 0, 14, 270, 4, Palette.Wood);
        s.Box(124, 0, 14, 270, 4, Palette.Wood);
        s.Box(-124, 110, 248, 130, 0, Palette.Butter.Darker(0.08f));
        s.Box(-150, 0, 300, 110, 10, color.Lighter(0.2f));
        s.Box(-160, 98, 320, 20, 8, Palette.Cream);
        for (var i = 0; i < 3; i++)
            s.Circle(-74 + (i * 74), 136, 22, s_colors[(i * 3) + 1]);
        s.Awning(0, 222, 360, color);
    });

    public static void Balloons(this Scenery s, float x, float y)
    {
        foreach (var (left, top, color) in new[] { (-46f, 150f, Palette.Coral), (46, 170, Palette.Blue), (0, 214, Palette.Sun) })
        {
            s.Line(Palette.Slate, 3, new(x, y), new(x + left, y + top - 40));
            s.Fill(Shape.Soft(new(x + left - 46, y + top + 10), new(x + left - 34, y + top + 62), new(x + left + 34, y + top + 62), new(x + left + 46, y + top + 10), new(x + left, y + top - 66)), color);
            s.Oval(x + left + 12, y + top + 26, 12, 20, color.Lighter(0.5f));
        }
    }

    public static void Swing(this Scenery s, float x, float y, float size = 1) => s.At(x, y, size, s =>
    {
        s.Shadow(0, 0, 430);
        foreach (var side in new[] { -1, 1 })
        {
            s.Line(Palette.Coral, 15, new(side * 150, 330), new(side * 206, 0));
            s.Line(Palette.Coral, 15, new(side * 150, 330), new(side * 116, 0));
        }
        s.Line(Palette.Coral, 17, new(-160, 330), new(160, 330));
        foreach (var seat in new[] { -70, 70 })
        {
            s.Line(Palette.Slate, 4, Shape.Draw(o => o.Move(seat - 30, 326).Line(seat - 30, 92).Move(seat + 30, 326).Line(seat + 30, 92)));
            s.Box(seat - 42, 80, 84, 17, 8, seat < 0 ? Palette.Sun : Palette.Teal);
        }
    });

    public static void Sandbox(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, -12, 400);
        s.Oval(0, 22, 310, 80, Palette.Sand);
        s.Oval(20, 30, 240, 54, Palette.Sand.Lighter(0.3f));
        s.Fill(Shape.Rounded(9, new(-52, 22), new(-34, 84), new(34, 84), new(52, 22)), Palette.Straw);
        s.Box(44, 30, 44, 44, 8, Palette.Coral);
        s.Box(-176, -14, 352, 36, 12, Palette.Wood);
    });
}

using static Tovana.Contents.Coding.C0664.C0664_Object;

namespace Tovana.Contents.Coding.C0664;

/// <summary>Draws the tower floor by floor, and what lies on its windows.</summary>
internal static class TowerPictures
{
    /// <summary>The width of the tower, and the height of each of its floors.</summary>
    public const float Width = 640, Floor = 132;

    private static readonly Color s_cream = Color.Rgb(0xFFF6E3), s_mud = Color.Rgb(0x9A6A3F);

    public static Vector2 Glass { get; } = new(400, 104);

    /// <summary>What a wiper makes of brown spots.</summary>
    public static Picture Smear { get; } = Draw("smear", static p =>
    {
        p.Fill(Shape.Box(Area), s_mud.Lighter(0.25f).WithAlpha(0.85f));
        for (var i = 0; i < 7; i++)
            p.Stroke(Shape.Draw(o => o.Move(-210, -44 + (i * 15)).Curve(-70, -60 + (i * 17), 70, -28 + (i * 13), 210, -44 + (i * 15))), s_mud.WithAlpha(0.6f), 5 + (i % 3 * 2));
    });

    private static Picture Drops { get; } = Draw("drops", static p =>
    {
        p.Fill(Shape.Box(Area), Color.Rgb(0xB9DCEF, 0.9f));
        for (var i = 0; i < 44; i++)
        {
            var (x, y, size) = (-190 + (i * 137 % 383), -42 + (i * 61 % 87), 5f + (i % 4 * 1.8f));
            p.Fill(Shape.Draw(o => o.Move(x, y + (size * 2)).Curve(x + (size * 1.5f), y - (size * 0.4f), x + size, y - size, x, y - size).Curve(x - size, y - size, x - (size * 1.5f), y - (size * 0.4f), x, y + (size * 2)).Close()), Color.Rgb(0x3F93CE));
            p.Fill(Shape.Circle(new(x - (size * 0.3f), y - (size * 0.2f)), size * 0.26f), Color.White);
        }
    });

    private static Picture Spots { get; } = Draw("spots", static p =>
    {
        p.Fill(Shape.Box(Area), Color.Rgb(0xDCCDB4, 0.95f));
        for (var i = 0; i < 15; i++)
        {
            var (x, y, size) = (-180 + (i * 149 % 365), -34 + (i * 47 % 70), 13f + (i % 4 * 5));
            p.Fill(Shape.Circle(new(x, y), size), s_mud);
            for (var splash = 0; splash < 6; splash++)
            {
                var (sin, cos) = MathF.SinCos((splash * MathF.Tau / 6) + i);
                p.Fill(Shape.Circle(new Vector2(x, y) + (new Vector2(cos, sin) * size * 1.15f), size * (0.2f + (splash % 3 * 0.09f))), s_mud);
            }
            p.Fill(Shape.Circle(new(x - (size * 0.3f), y + (size * 0.3f)), size * 0.3f), s_mud.Lighter(0.25f));
        }
    });

    private static Picture Foam { get; } = Draw("foam", static p =>
    {
        p.Fill(Shape.Box(Area), Color.Rgb(0xDDF0FA));
        for (var i = 0; i < 90; i++)
        {
            var (x, y, size) = (-200 + (i * 83 % 401), -52 + (i * 37 % 105), 11f + (i % 5 * 4));
            p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0xB4D8EC));
            p.Fill(Shape.Circle(new(x - 1, y + 2), size - 2.5f), Color.White);
        }
    });

    public static Picture Frame { get; } = Picture.Draw("window frame", Glass.X + 40, Glass.Y + 40, static p =>
    {
        p.Fill(Shape.Box(Area.Grow(12), 12).Cut(Shape.Box(Area, 4)), s_cream);
        p.Fill(Craft.Box(0, -(Glass.Y / 2) - 9, Glass.X + 40, 14, 6), s_cream.Darker(0.1f));
    });

    private static Rect Area => Rect.Around(Vector2.Zero, Glass);

    /// <summary>What lies on a window like this; nothing when it is clean.</summary>
    public static Picture? Coat(C0664WindowState state) => state switch
    {
        C0664WindowState.Damp => Drops,
        C0664WindowState.Stain => Spots,
        C0664WindowState.Bubble => Foam,
        _ => null,
    };

    /// <summary>A room with a lamp and curtains.</summary>
    public static Picture Room(Color curtains) => Draw($"room {curtains}", p =>
    {
        p.Fill(Shape.Box(Area), Paint.Linear(new(0, 52), new(0, -52), Color.Rgb(0xFFF9EA), Color.Rgb(0xFFE9C9)));
        p.Fill(Shape.Circle(new(0, 60), 70), Color.White.WithAlpha(0.4f));
        p.Fill(Shape.Polygon(new(-16, 54), new(16, 54), new(26, 30), new(-26, 30)), curtains.Lighter(0.2f));
        foreach (var side in new[] { -1, 1 })
            for (var fold = 0; fold < 3; fold++)
                p.Fill(Shape.Draw(o => o.Move(200 * side, 54).Line((146 + (fold * 18)) * side, 54).Curve((152 + (fold * 18)) * side, 10, (178 + (fold * 8)) * side, -10, (176 + (fold * 9)) * side, -54).Line(200 * side, -54).Close()), curtains.Darker(fold * 0.07f));
    });

    /// <summary>So many floors on each other, all with closed shutters.</summary>
    public static Picture Wall(int floors, Color paint) => Picture.Draw($"tower {floors} {paint}", Width, floors * Floor, p =>
    {
        var (half, height) = (Width / 2, floors * Floor);
        p.Fill(Shape.Box(new(-half, -height / 2, Width, height)), paint);
        p.Fill(Shape.Box(new(half - 26, -height / 2, 26, height)), paint.Darker(0.13f));
        for (var floor = 0; floor < floors; floor++)
        {
            var y = (-height / 2) + ((floor + 0.5f) * Floor);
            for (var brick = 0; brick < 4; brick++)
                p.Fill(Craft.Box(-half + 30 + (brick % 2 * 24), y - 45 + (brick * 30), 40, 16, 5), paint.Darker(0.06f));
            Shutters(p, new(WindowX, y), paint.Darker(0.3f));
            p.Fill(Craft.Box(0, y - (Floor / 2), Width, 10), paint.Lighter(0.35f));
        }
    });

    /// <summary>Where the windows are, seen from the tower's middle.</summary>
    public const float WindowX = 50;

    /// <summary>A flat roof with a railing and a garden.</summary>
    public static Picture Roof(Color paint) => Picture.Draw($"roof {paint}", Width + 60, 130, p =>
    {
        foreach (var (x, size) in new[] { (-230f, 34f), (-190, 26), (180, 30), (226, 38), (140, 22) })
            p.Fill(Shape.Circle(new(x, -6), size), Colors.Green.Darker(size > 30 ? 0.1f : 0));
        for (var x = -300; x <= 300; x += 40)
            p.Fill(Craft.Box(x, -10, 7, 56), s_cream);
        p.Fill(Craft.Box(0, 18, 620, 10, 5), s_cream);
        p.Solid(Craft.Box(0, -44, Width + 50, 34, 10), paint.Lighter(0.35f), 10);
    });

    /// <summary>Where one stands on the <see cref="Lift"/>, seen from its middle.</summary>
    public const float LiftFloor = 290;

    /// <summary>A platform with a railing on a mast that is as long as it has to be, for those who work on towers.</summary>
    public static Picture Lift { get; } = Picture.Draw("lift for high walls", 420, 900, static p =>
    {
        const float Foot = -450;
        foreach (var (width, top, color) in new[] { (64f, LiftFloor, Colors.Steel), (92, 40, Colors.Steel.Darker(0.12f)) })
            p.Solid(Craft.Box(0, (top + Foot) / 2, width, top - Foot, 8), color, 0);
        for (var y = LiftFloor - 60; y > 60; y -= 46)
            p.Fill(Craft.Box(0, y, 40, 12, 6), Colors.Steel.Darker(0.25f));
        p.Solid(Shape.Polygon(new(-150, LiftFloor), new(150, LiftFloor), new(32, LiftFloor - 90), new(-32, LiftFloor - 90)), Colors.Orange.Darker(0.18f), 0);
        p.Solid(Craft.Box(0, LiftFloor, 400, 34, 10), Colors.Orange, 9);
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * 176, LiftFloor + 68, 18, 150, 7), Colors.Orange, 5);
        foreach (var rail in new[] { 68, 132 })
            p.Solid(Craft.Box(0, LiftFloor + rail, 380, 16, 8), Colors.Orange.Lighter(0.15f), 5);
    });

    private static void Shutters(Painter p, Vector2 at, Color color)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var x = at.X + (side * Glass.X / 4);
            p.Solid(Craft.Box(x, at.Y, (Glass.X / 2) - 4, Glass.Y, 8), color, 6);
            for (var slat = -2; slat <= 2; slat++)
                p.Fill(Craft.Box(x, at.Y + (slat * 18), (Glass.X / 2) - 34, 9, 4), color.Darker(0.16f));
        }
    }

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw(name, Glass.X, Glass.Y, p => p.Within(Shape.Box(Area), draw));
}

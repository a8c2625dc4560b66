namespace Tovana.Contents.Coding.C0962;

/// <summary>How all kinds of wheels look, and how they roll.</summary>
internal static class C0962Wheels
{
    private static readonly Color s_rubber = Color.Rgb(0x4A4452), s_steel = Color.Rgb(0xDDE3EC), s_stone = Color.Rgb(0x9C98A8);

    private static readonly Dictionary<EWheelType, Picture> s_looks = new()
    {
        [EWheelType.Basic] = Make("wheel", C0962CarShape.WheelRadius, static p => Tyre(p, C0962CarShape.WheelRadius, s_steel)),
        [EWheelType.Dump] = Make("dumper wheel", 84, static p =>
        {
            p.Fill(Shape.Star(16, 84, 72), s_rubber);
            Tyre(p, 76, Colors.Yellow);
        }),
        [EWheelType.Rock] = Make("stone wheel", 68, static p =>
        {
            var stone = Shape.Rounded(12, new(-62, -8), new(-42, 46), new(6, 62), new(50, 40), new(64, -12), new(36, -54), new(-24, -58));
            p.Solid(stone, s_stone, 10);
            foreach (var (x, y, size) in new[] { (-22, 20, 11), (26, 12, 14), (-6, -28, 9) })
                p.Fill(Shape.Circle(new(x, y), size), s_stone.Darker(0.2f));
            p.Fill(Shape.Circle(9), s_rubber);
        }),
        [EWheelType.Star] = Make("star wheel", 78, static p =>
        {
            p.Draw(Things.Piece(Form.Star, Colors.Yellow, 180), Rect.Around(Vector2.Zero, new(168)));
            p.Fill(Shape.Circle(22), Colors.Orange);
            p.Fill(Shape.Circle(9), Color.White);
        }),
        [EWheelType.Tank] = Make("track", 100, static p =>
        {
            var track = Craft.Box(0, 0, 196, 108, 54);
            p.Fill(track, s_rubber);
            p.Fill(Craft.Box(0, 0, 160, 74, 37), s_steel.Darker(0.25f));
            for (var x = -66; x <= 66; x += 33)
                foreach (var y in new[] { -50, 50 })
                    p.Fill(Craft.Box(x, y, 16, 14, 4), s_rubber.Lighter(0.3f));
            foreach (var x in new[] { -50, 0, 50 })
                Tyre(p, 25, s_steel, x);
        }),
        [EWheelType.Float] = Make("jet", 90, static p =>
        {
            p.Fill(Shape.Soft(new(-34, -16), new(34, -16), new(16, -58), new(0, -86), new(-16, -58)), Colors.Orange);
            p.Fill(Shape.Soft(new(-19, -16), new(19, -16), new(8, -44), new(0, -62), new(-8, -44)), Colors.Yellow);
            p.Solid(Shape.Rounded(12, new(-58, -22), new(58, -22), new(42, 30), new(-42, 30)), Colors.Purple, 10);
            p.Fill(Craft.Box(0, -20, 124, 16, 8), s_steel);
        }),
    };

    public static Picture LookOf(EWheelType wheel) => s_looks[wheel];

    /// <summary>How high its axle is over the ground.</summary>
    public static float HeightOf(EWheelType wheel) => wheel switch
    {
        EWheelType.Dump => 80,
        EWheelType.Rock => 60,
        EWheelType.Star => 68,
        EWheelType.Tank => 54,
        _ => C0962CarShape.WheelRadius,
    };

    /// <summary>How far the car hops on it: stones and stars aren't round.</summary>
    public static float BumpsOf(EWheelType wheel) => wheel switch
    {
        EWheelType.Rock => 8,
        EWheelType.Star => 16,
        _ => 2,
    };

    public static bool Turns(EWheelType wheel) => wheel is not (EWheelType.Tank or EWheelType.Float);

    private static Picture Make(string name, float radius, Action<Painter> draw) => Picture.Draw(name, (radius * 2) + 16, (radius * 2) + 16, draw);

    private static void Tyre(Painter p, float radius, Color rim, float x = 0)
    {
        p.Fill(Shape.Circle(new(x, 0), radius), s_rubber);
        p.Fill(Shape.Circle(new(x, 0), radius * 0.62f), rim);
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            p.Fill(Shape.Circle(new Vector2(x, 0) + (new Vector2(cos, sin) * radius * 0.4f), radius * 0.1f), s_rubber.Lighter(0.35f));
        }
        p.Fill(Shape.Circle(new(x, 0), radius * 0.16f), s_rubber.Lighter(0.2f));
    }
}

namespace Tovana.Contents.Exp;

/// <summary>How the parts of the <see cref="CarrierRocket"/> look. All places are seen from the middle of its foot.</summary>
internal static class RocketParts
{
    public const float Height = 1000;

    /// <summary>The middle of what it carries.</summary>
    public const float LoadAt = 806;

    private const float Waist = 500, Neck = 690, Belly = 122;
    private const string First = "first tank", Second = "second tank";

    private static readonly Color s_white = Color.Rgb(0xF6F3F8), s_shade = Color.Rgb(0x8F86A8, 0.2f), s_metal = Color.Rgb(0x8C93AD), s_dark = Color.Rgb(0x3E4468);

    /// <summary>From the lowest one upwards.</summary>
    public static IReadOnlyList<(Picture Look, Vector2 Middle)> Tanks => field ??=
    [
        Part(First, new(-190, 0, 380, Waist), static p =>
        {
            foreach (var x in new[] { -58, 0, 58 })
                Engine(p, x, 52);
            foreach (var side in new[] { -1, 1 })
                p.Solid(Shape.Draw(o => o.Move(92 * side, 250).Curve(180 * side, 190, 182 * side, 30).Curve(140 * side, 62, 92 * side, 66).Close()), Colors.Red, 9);
            Tube(p, 100, 48, Waist, static p =>
            {
                p.Fill(Craft.Box(0, 66, 240, 40), s_dark);
                for (var i = 0; i < 5; i++)
                    p.Fill(Craft.Box(-80 + (i * 40), i % 2 == 0 ? 420 : 456, 40, 36), s_dark);
                p.Fill(Craft.Box(0, 490, 240, 24), s_metal);
            });
        }),
        Part(Second, new(-110, Waist - 62, 220, Neck - Waist + 62), static p =>
        {
            Engine(p, 0, Waist - 8);
            Tube(p, 92, Waist - 4, Neck, static p =>
            {
                p.Fill(Craft.Box(0, Waist + 8, 240, 26), s_dark);
                p.Fill(Craft.Box(0, 604, 240, 54), Colors.Red);
                p.Fill(Shape.Circle(new(0, 604), 19), Color.White);
                p.Fill(Craft.Box(0, Neck - 8, 240, 16), s_metal);
            });
        }),
    ];

    public static Picture Flame { get; } = Picture.Draw("flame of a rocket", 180, 260, static p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-66, 128).Curve(-88, 20, 0, -126).Curve(88, 20, 66, 128).Close()), Colors.Orange);
        p.Fill(Shape.Draw(static o => o.Move(-40, 128).Curve(-54, 50, 0, -50).Curve(54, 50, 40, 128).Close()), Colors.Yellow);
        p.Fill(Shape.Draw(static o => o.Move(-18, 128).Curve(-24, 86, 0, 30).Curve(24, 86, 18, 128).Close()), Color.White);
    });

    /// <summary>They roll away to both sides when it starts.</summary>
    public static ParticleSettings Clouds { get; } = Particles.Smoke with
    {
        Rate = 34,
        Area = new(220, 0),
        Spread = 175,
        Speed = (190, 470),
        Drag = 0.7f,
        Life = (1.4f, 2.4f),
        Size = (190, 330),
        StaysBehind = true,
    };

    public static float FootOf(string tank) => tank == First ? 0 : Waist - 56;

    public static Vector2 HingeOf(int side) => new(88 * side, Neck);

    /// <param name="side">-1 for the left half, 1 for the right one.</param>
    public static (Picture Look, Vector2 Middle) Tip(int side) => Part($"tip {side}", new(side < 0 ? -130 : -4, Neck - 6, 134, Height - Neck + 6), p =>
    {
        var half = Shape.Draw(o => o.Move(0, Height - 4).Curve(70 * side, 960, Belly * side, 880, Belly * side, 800).Line(Belly * side, 752).Line(92 * side, Neck).Line(0, Neck).Close());
        p.Fill(half, s_white);
        p.Within(half, p =>
        {
            p.Fill(Craft.Box(0, 972, 300, 100), Colors.Red);
            p.Fill(Craft.Box(0, 738, 300, 14), Colors.Red);
            if (side > 0)
                p.Fill(Craft.Box(100, 800, 70, 500), s_shade);
        });
        p.Stroke(Shape.Draw(static o => o.Move(0, Neck).Line(0, Height - 8)), s_metal.WithAlpha(0.6f), 4);
    });

    private static (Picture Look, Vector2 Middle) Part(string name, Rect area, Action<Painter> draw) =>
        (Picture.Draw(name, area.Width, area.Height, p => p.At(Matrix3x2.CreateTranslation(-area.Center), draw)), area.Center);

    private static void Engine(Painter p, float x, float top) =>
        p.Solid(Shape.Draw(o => o.Move(x - 16, top + 6).Curve(x - 20, top - 20, x - 32, top - 46).Line(x + 32, top - 46).Curve(x + 20, top - 20, x + 16, top + 6).Close()), s_dark, 8);

    /// <summary>A round body, with what is painted on it.</summary>
    private static void Tube(Painter p, float half, float from, float to, Action<Painter> paint)
    {
        var body = Shape.Box(new Rect(-half, from, half * 2, to - from), 8);
        p.Fill(body, s_white);
        p.Within(body, p =>
        {
            paint(p);
            p.Fill(Craft.Box(half * 0.72f, (from + to) / 2, half * 0.56f, to - from), s_shade);
            p.Fill(Craft.Box(half * -0.7f, (from + to) / 2, half * 0.14f, to - from), Color.White.WithAlpha(0.5f));
        });
    }
}

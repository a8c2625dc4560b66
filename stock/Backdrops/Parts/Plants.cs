namespace Tovana.Stock;

internal static class Plants
{
    private static readonly Crown[] s_crowns =
    [
        new((-66, 172, 66), (66, 176, 64), (0, 196, 82), (-28, 252, 70), (34, 256, 62)),
        new((0, 160, 74), (0, 216, 84), (0, 274, 68), (0, 312, 48)),
        new((-84, 176, 54), (84, 180, 52), (-40, 216, 66), (44, 218, 68), (0, 180, 66), (4, 256, 50)),
        new((0, 140, 52), (0, 190, 60), (0, 240, 58), (0, 286, 46), (0, 324, 30)),
        new((-46, 168, 46), (44, 184, 48), (-12, 214, 56), (22, 256, 46), (-16, 292, 38)),
        new((-106, 196, 44), (108, 200, 42), (-62, 222, 56), (60, 226, 58), (0, 210, 62), (-20, 256, 50), (34, 262, 44)),
        new((-52, 156, 56), (52, 158, 56), (0, 176, 70), (0, 232, 62), (0, 284, 44), (0, 316, 26)),
    ];

    /// <summary>The shapes that a place's three kinds of trees have: it is another wood in each lecture.</summary>
    private static readonly int[][] s_woods = [[0, 1, 2], [4, 3, 0], [5, 6, 4], [6, 5, 3]];

    private static readonly Crown s_bush = new((-66, 20, 40), (66, 18, 38), (-4, 40, 58));

    /// <summary>A tree of one of three kinds; its leaves follow the season.</summary>
    public static void Tree(this Scenery s, float x, float y, float size = 1, int kind = 0, Color? leaves = null) => s.At(x, y, size, s =>
    {
        // It falls away from the sun, which stands at the right.
        s.Shadow(-40, -2, 250);
        s.Fill(Shape.Draw(o => o
            .Move(-26, 0).Curve(-12, 12, -12, 60).Line(-12, 190).Line(12, 190).Line(12, 60).Curve(12, 12, 26, 0).Close()), Palette.Bark);
        s.Line(Palette.Bark, 12, new(0, 92), new(38, 140));
        var wood = s_woods[s.Light.Character.Trees];
        s_crowns[wood[kind % wood.Length]].Draw(s, leaves ?? s.Light.Leaves(kind));
    });

    public static void Bush(this Scenery s, float x, float y, float size = 1, int kind = 0) => s.At(x, y, size, s =>
    {
        s.Shadow(-6, -2, 220);
        s_bush.Draw(s, s.Light.Leaves(kind));
    });

    public static void Fir(this Scenery s, float x, float y, float size = 1) => s.At(x, y, size, s =>
    {
        s.Shadow(-8, 0, 170);
        s.Box(-13, -4, 26, 70, 6, Palette.Bark);
        var green = s.Light.IsWinter ? Color.Rgb(0x63A295) : Color.Rgb(0x4C9A66);
        for (var i = 0; i < 3; i++)
        {
            var (half, foot, height) = (96f - (i * 20), 40f + (i * 72), 150f - (i * 12));
            var tier = Shape.Rounded(20, new(-half, foot), new(0, foot + height), new(half, foot));
            s.Fill(tier, green.Darker(0.12f));
            s.Within(tier, s => s.Fill(tier.Move(12, 10), green.Lighter(i * 0.05f)));
            // Snow shows where the next tier ends.
            var snow = i < 2 ? foot + 46 : foot + (height * 0.5f);
            if (s.Light.IsWinter)
                s.Within(tier, s => s.Fill(Shape.Soft(new(-half, foot + height), new(-half * 0.8f, snow), new(-half * 0.3f, snow + 22), new(0, snow - 16), new(half * 0.4f, snow + 20), new(half * 0.8f, snow - 6), new(half, foot + height)), Palette.White));
        }
    });

    /// <summary>Large leaves that reach into the picture from below, near to the eye.</summary>
    public static void Leaves(this Scenery s, float x, float y, float size = 1, bool mirrored = false) => s.At(x, y, mirrored ? -size : size, size, s =>
    {
        var color = s.Light.IsWinter ? Color.Rgb(0xB5D3E4) : s.Light.Leaves(0).Darker(0.16f);
        ReadOnlySpan<(float Angle, float Length)> leaves = [(158, 170), (28, 150), (128, 215), (58, 190), (94, 240)];
        foreach (var (angle, length) in leaves)
        {
            var leaf = Shape.Soft(new(-8, -30), new(length * 0.35f, -58), new(length * 0.8f, -46), new(length * 1.12f, 0), new(length * 0.8f, 46), new(length * 0.35f, 58), new(-8, 30))
                .Transform(Matrix3x2.CreateRotation(float.DegreesToRadians(angle)));
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            s.Fill(leaf, color.Sunlit(angle % 4 / 16));
            s.Line(color.Sunlit(0.28f), 5, Vector2.Zero, new(cos * length * 0.72f, sin * length * 0.72f));
        }
    });
}

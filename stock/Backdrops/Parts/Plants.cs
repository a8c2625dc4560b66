namespace Tovana.Stock;

internal static class Plants
{
    /// <summary>A tree of one of three shapes; its leaves follow the season.</summary>
    public static void Tree(this Scenery s, float x, float y, float size = 1, int kind = 0) => s.At(x, y, size, s =>
    {
        s.Shadow(-12, 0, 210);
        s.Fill(Shape.Draw(o => o
            .Move(-26, 0).Curve(-12, 12, -12, 60).Line(-12, 190).Line(12, 190).Line(12, 60).Curve(12, 12, 26, 0).Close()), Palette.Bark);
        s.Line(Palette.Bark, 12, new(0, 92), new(38, 140));
        (float X, float Y, float Radius)[] crown = (kind % 3) switch
        {
            0 => [(-66, 172, 66), (66, 176, 64), (0, 196, 82), (-28, 252, 70), (34, 256, 62)],
            1 => [(0, 160, 74), (0, 216, 84), (0, 274, 68), (0, 312, 48)],
            _ => [(-84, 176, 54), (84, 180, 52), (-40, 216, 66), (44, 218, 68), (0, 180, 66), (4, 256, 50)],
        };
        s.Foliage(s.Light.Leaves(kind), crown);
    });

    /// <summary>A mass of leaves: dark below, bright where the light falls.</summary>
    public static void Foliage(this Scenery s, Color color, params (float X, float Y, float Radius)[] puffs)
    {
        var leaves = Puffs(puffs);
        var (width, top) = (leaves.Bounds.Width, leaves.Bounds.Top);
        s.Fill(leaves, color.Darker(0.14f));
        s.Within(leaves, s =>
        {
            s.Fill(leaves.Move(width * 0.04f, width * 0.05f), color);
            s.Fill(leaves.Move(width * 0.16f, width * 0.2f), color.Sunlit(0.12f));
            s.Fill(leaves.Move(width * 0.34f, width * 0.4f), color.Sunlit(0.26f));
            if (s.Light.IsWinter)
                s.Fill(Shape.Box(new(leaves.Bounds.X, top - 300, width, 300)).Cut(leaves.Move(0, -width * 0.1f)), Palette.White);
        });
    }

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
            if (s.Light.IsWinter)
                s.Within(tier, s => s.Fill(Shape.Soft(new(-half, foot + height), new(-half * 0.55f, foot + (height * 0.45f)), new(-half * 0.2f, foot + (height * 0.6f)), new(half * 0.1f, foot + (height * 0.4f)), new(half * 0.6f, foot + (height * 0.55f)), new(half, foot + height)), Palette.White));
        }
    });

    public static void Bush(this Scenery s, float x, float y, float size = 1, int kind = 0) => s.At(x, y, size, s =>
    {
        s.Shadow(-6, 0, 220);
        s.Within(Shape.Box(new(-140, -2, 280, 200), 14), s => s.Foliage(s.Light.Leaves(kind), (-66, 20, 40), (66, 18, 38), (-4, 40, 58)));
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

    /// <summary>Balls that grow together.</summary>
    public static Shape Puffs(params (float X, float Y, float Radius)[] puffs) => Shape.Draw(outline =>
    {
        foreach (var (x, y, radius) in puffs)
            outline.Ellipse(Rect.Around(new(x, y), new(radius * 2)));
    });
}

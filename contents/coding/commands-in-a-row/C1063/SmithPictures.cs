namespace Tovana.Contents.Coding.C1063;

/// <summary>A smithy, what is made there, and with what.</summary>
internal static class SmithPictures
{
    public const float AnvilHeight = 78;

    private static readonly Color s_steel = Color.Rgb(0xA4AEC4), s_iron = Color.Rgb(0x6C7388), s_hot = Color.Rgb(0xFF8A3A);

    /// <summary>It stands in a foot of wood. The more blows it has got, the more it is a hammer.</summary>
    public static Picture Hammer(int blows) => Picture.Draw($"hammer after {blows} blows", 150, 210, p =>
    {
        Foot(p, -92);
        p.Solid(Craft.Box(0, -20, 24, 140, 8), Colors.Wood, 6);
        var (head, color) = blows switch
        {
            0 => (Shape.Rounded(14, new(-44, 42), new(-50, 76), new(-18, 88), new(42, 84), new(48, 50), new(10, 38)), s_hot),
            1 => (Craft.Box(0, 62, 108, 56, 22), Color.Rgb(0xE8704A)),
            2 => (Craft.Box(0, 62, 128, 64, 14), Color.Rgb(0xA8807E)),
            _ => (Craft.Box(0, 62, 140, 68, 10), s_steel),
        };
        if (blows < 2)
            p.Fill(Shape.Circle(new(0, 60), 74), Paint.Radial(new(0, 60), 74, s_hot.WithAlpha(0.6f), s_hot.WithAlpha(0)));
        p.Solid(head, color, 10);
        if (blows < 3)
        {
            Outline(p, new(0, 62), new(72, 38));
            return;
        }
        foreach (var x in new[] { -50, 50 })
            p.Fill(Craft.Box(x, 64, 14, 64, 3), s_steel.Darker(0.2f));
        p.Glint(new(-34, 74, 60, 10), 0.7f);
    });

    /// <summary>What the glowing iron is going to be: the head of a hammer.</summary>
    private static void Outline(Painter p, Vector2 middle, Vector2 half)
    {
        foreach (var side in new[] { -1, 1 })
        {
            for (var x = -half.X + 12; x < half.X; x += 24)
                p.Fill(Craft.Box(middle.X + x, middle.Y + (side * half.Y), 14, 6, 3), Color.White);
            for (var y = -half.Y + 14; y < half.Y; y += 24)
                p.Fill(Craft.Box(middle.X + (side * half.X), middle.Y + y, 6, 14, 3), Color.White);
        }
    }

    public static Picture ScratchedHammer { get; } = Picture.Draw("scratched hammer", 150, 210, static p =>
    {
        p.Draw(Hammer(1), Rect.Around(default, new(150, 210)));
        for (var x = -36; x <= 36; x += 18)
            p.Stroke(Shape.Draw(o => o.Move(x - 10, 42).Line(x + 10, 84)), Color.Rgb(0x5E3A38), 5);
    });

    public static Picture BluntSpear { get; } = Picture.Draw("blunt spear", 110, 250, static p =>
    {
        Foot(p, -112);
        p.Solid(Craft.Box(0, -36, 18, 150, 7), Colors.Wood, 5);
        p.Solid(Shape.Rounded(5, new(-18, 30), new(-32, 62), new(-17, 92), new(17, 92), new(32, 62), new(18, 30)), s_iron.Lighter(0.1f), 7);
        p.Fill(Craft.Box(0, 58, 6, 52, 3), s_iron.Darker(0.15f));
        // The point that it is going to get.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 3; i++)
                p.Stroke(Shape.Draw(o => o.Move(side * (19 - (i * 6.5f)), 96 + (i * 10)).Line(side * (16 - (i * 6.5f)), 101 + (i * 10))), Color.White, 5);
    });

    /// <summary>Sharp, on its pole, with a ribbon for the parade.</summary>
    public static Picture Spear { get; } = Picture.Draw("spear", 110, 260, static p =>
    {
        p.Solid(Craft.Box(0, -40, 18, 176, 7), Colors.Wood, 5);
        var blade = Shape.Polygon(new(0, 128), new(32, 64), new(18, 30), new(-18, 30), new(-32, 64));
        p.Solid(blade, s_steel.Lighter(0.2f), 6);
        p.Fill(Shape.Polygon(new(0, 128), new(32, 64), new(18, 30), new(0, 30)), s_steel);
        p.Solid(Craft.Box(0, 24, 34, 14, 5), Colors.Yellow, 4);
        p.Solid(Shape.Polygon(new(6, 14), new(52, 4), new(40, -12), new(52, -30), new(6, -18)), Colors.Red, 4);
    });

    /// <summary>As one carries it: the hand is in the middle, where the pole is.</summary>
    public static Picture CarriedSpear { get; } = Picture.Draw("carried spear", 110, 440, static p => p.Draw(Spear, Rect.Around(new(0, 90), new(110, 260))));

    public static Picture BrokenSpear { get; } = Picture.Draw("broken spear", 150, 120, static p =>
    {
        p.Solid(Shape.Polygon(new(-50, -58), new(-54, 6), new(-34, -8), new(-22, 14), new(-14, -58)), s_iron, 8);
        p.Solid(Shape.Polygon(new(2, -58), new(66, -56), new(62, -26), new(36, -16), new(26, -32), new(6, -22)), s_iron.Lighter(0.12f), 8);
    });

    /// <summary>A stone that turns, on a handle.</summary>
    public static Picture Grinder { get; } = Picture.Draw("grinder", 170, 170, static p =>
    {
        p.Solid(Craft.Box(40, -50, 110, 30, 13), Colors.Red, 7);
        p.Solid(Shape.Circle(new(-14, 12), 64), Color.Rgb(0xB9AFA6), 9);
        for (var i = 0; i < 8; i++)
            p.At(Craft.Turned(-14, 12, i * 45), static p => p.Fill(Craft.Box(42, 0, 20, 7, 3), Color.Rgb(0x8F857D)));
        p.Solid(Shape.Circle(new(-14, 12), 18), s_iron, 5);
    });

    public static Picture Anvil { get; } = Picture.Draw("anvil", 170, AnvilHeight, static p =>
    {
        p.Solid(Shape.Polygon(new(-44, -38), new(-26, -8), new(-30, 8), new(36, 8), new(30, -8), new(48, -38)), s_iron.Darker(0.2f), 6);
        p.Solid(Shape.Draw(static o => o.Move(-82, 32).Curve(-60, 2, -30, 4).Line(62, 4).Line(70, 38).Line(-82, 38).Close()), s_iron, 7);
    });

    public static Picture Platform { get; } = Picture.Draw("platform of the robot", 360, 34, static p =>
    {
        p.Solid(Craft.Box(0, 4, 350, 24, 8), Colors.Yellow, 8);
        for (var x = -150; x <= 150; x += 60)
            p.Fill(Shape.Polygon(new(x - 14, -4), new(x + 4, 14), new(x + 20, 14), new(x + 2, -4)), Colors.Ink);
    });

    /// <summary>Along it the platform goes up and down; the same posts hold the upper belt.</summary>
    public static Picture Mast { get; } = Picture.Draw("mast", 70, 1100, static p =>
    {
        p.Solid(Craft.Box(0, 0, 56, 1100), s_iron.Darker(0.25f), 0);
        for (var y = -530; y < 550; y += 44)
            p.Fill(Craft.Box(0, y, 34, 18, 4), s_iron.Darker(0.45f));
    });

    /// <summary>Out of its fire comes all that has to be made.</summary>
    public static Picture Furnace { get; } = Picture.Draw("furnace", 330, 900, static p =>
    {
        var stone = Color.Rgb(0x8A6E68);
        p.Solid(Craft.Box(0, -40, 300, 820, 20), stone, 12);
        for (var row = 0; row < 14; row++)
            for (var x = -120 + (row % 2 * 36); x <= 130; x += 76)
                p.Fill(Craft.Box(x, 330 - (row * 54), 66, 42, 8), stone.Lighter(((row * 3) + x) % 4 == 0 ? 0.16f : 0.07f));
        foreach (var y in new[] { 130f, -110 })
        {
            p.Fill(Shape.Circle(new(-20, y), 150), Paint.Radial(new(-20, y), 150, s_hot.WithAlpha(0.6f), s_hot.WithAlpha(0)));
            p.Fill(Craft.Box(-20, y, 190, 150, 70), Color.Rgb(0x4A2E2C));
            p.Fill(Shape.Soft(new(-100, y - 68), new(-84, y - 6), new(-54, y + 20), new(-34, y - 4), new(-14, y + 46), new(14, y - 2), new(36, y + 22), new(60, y - 68)), s_hot);
            p.Fill(Shape.Soft(new(-70, y - 68), new(-54, y - 24), new(-30, y - 34), new(-12, y + 8), new(10, y - 30), new(32, y - 68)), Color.Rgb(0xFFD968));
        }
    });

    private static void Foot(Painter p, float y) => p.Solid(Craft.Box(0, y, 76, 24, 8), Colors.Wood.Darker(0.3f), 6);

    /// <summary>Warm stone with beams, lamps, and tools on the wall.</summary>
    public static Picture Wall { get; } = Picture.Draw("wall of the smithy", Backdrop.Width, Backdrop.Height, static p =>
    {
        var stone = Color.Rgb(0xC9A58E);
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), stone);
        for (var row = 0; row < 13; row++)
            for (var x = -1180 + (row % 2 * 90); x < 1250; x += 180)
                if (((row * 5) + (x / 90)) % 3 != 0)
                    p.Fill(Craft.Box(x, 480 - (row * 70), 164, 56, 14), stone.Lighter(((row + (x / 180)) % 4) * 0.05f));
        p.Solid(Craft.Box(0, 505, Backdrop.Width, 70), Colors.Wood.Darker(0.25f), 12);
        p.Solid(Craft.Box(0, -460, Backdrop.Width, 170), Color.Rgb(0x8B6B5C), 0);
        p.Fill(Craft.Box(0, -372, Backdrop.Width, 12), Color.Rgb(0x74574A));
        foreach (var x in new[] { -330, 330 })
        {
            p.Fill(Shape.Circle(new(x, 390), 170), Paint.Radial(new(x, 390), 170, Colors.Yellow.WithAlpha(0.5f), Colors.Yellow.WithAlpha(0)));
            p.Stroke(Shape.Draw(o => o.Move(x, 470).Line(x, 420)), Colors.Ink, 6);
            p.Solid(Shape.Polygon(new(x - 46, 386), new(x - 20, 424), new(x + 20, 424), new(x + 46, 386)), Colors.Ink.Lighter(0.2f), 6);
            p.Fill(Shape.Circle(new(x, 382), 16), Color.Rgb(0xFFF6C9));
        }
        // Above all that comes on the belts, or a spear would look like a bell on a pole.
        foreach (var (i, tool) in new[] { "wrench", "hammer", "old key", "bell" }.Index())
            p.Draw(Pictures.Get(tool).Silhouette(stone.Darker(0.26f)), Rect.Around(new(-144 + (i * 96), 375), new(66)));
    });

    public static Picture Helmet { get; } = Picture.Draw("helmet of a knight", 170, 170, static p =>
    {
        p.Solid(Shape.Soft(new(-6, 30), new(-50, 60), new(-74, 26), new(-62, 78), new(0, 82), new(18, 50)), Colors.Red, 6);
        var dome = Shape.Draw(static o => o.Move(-74, -50).Curve(-76, 44, 0, 46).Curve(76, 44, 74, -50).Close());
        p.Solid(dome, s_steel, 12);
        p.Glint(new(-44, 0, 44, 12), 0.6f);
        p.Solid(Craft.Box(0, -52, 168, 22, 10), s_steel.Darker(0.2f), 6);
    });
}

namespace Tovana.Contents.Coding.C0962;

/// <summary>Paints in the colours and patterns of the garage.</summary>
internal static class C0962Brushes
{
    private const float Apart = 62;

    private static readonly Dictionary<EBrush, Color> s_colors = new()
    {
        [EBrush.ColorWhite] = Color.Rgb(0xF6F5FA),
        [EBrush.ColorPink] = Colors.Pink,
        [EBrush.ColorRed] = Colors.Red,
        [EBrush.ColorOrange] = Colors.Orange,
        [EBrush.ColorYellow] = Colors.Yellow,
        [EBrush.ColorGreen] = Colors.Green,
        [EBrush.ColorBlue] = Colors.Blue,
        [EBrush.ColorViolet] = Colors.Purple,
        [EBrush.ColorGrey] = Color.Rgb(0xA9A6B8),
        [EBrush.ColorCharcoal] = Color.Rgb(0x4E4A5C),
    };

    private static readonly Dictionary<EBrush, (Color Ground, Form Form, Color[] Colors)> s_patterns = new()
    {
        [EBrush.Pattern1] = (Colors.Blue.Lighter(0.6f), Form.Star, [Colors.Yellow, Colors.Orange]),
        [EBrush.Pattern2] = (Colors.Pink.Lighter(0.55f), Form.Heart, [Colors.Red, Colors.Purple]),
        [EBrush.Pattern3] = (Colors.Yellow.Lighter(0.45f), Form.Circle, [Colors.Green, Colors.Blue, Colors.Red]),
        [EBrush.Pattern4] = (Colors.Green.Lighter(0.6f), Form.Triangle, [Colors.Purple, Colors.Orange]),
    };

    public static IEnumerable<EBrush> Colored => s_colors.Keys;

    public static IEnumerable<EBrush> Patterned => s_patterns.Keys;

    /// <summary>Fills a part, with a shade along its lower edge.</summary>
    public static void Fill(Painter p, Shape part, EBrush brush)
    {
        if (s_colors.TryGetValue(brush, out var color))
        {
            p.Solid(part, color, 10);
            return;
        }
        var (ground, form, colors) = s_patterns[brush];
        p.Solid(part, ground, 10);
        p.Within(part, p =>
        {
            for (var (row, y) = (0, part.Bounds.Bottom + 20); y < part.Bounds.Top + Apart; (row, y) = (row + 1, y + (Apart * 0.8f)))
                for (var (i, x) = (row, part.Bounds.Left + (row % 2 * Apart / 2)); x < part.Bounds.Right + Apart; (i, x) = (i + 1, x + Apart))
                    p.Draw(Things.Piece(form, colors[i % colors.Length], 90), Rect.Around(new(x, y), new(44)));
        });
    }

    /// <summary>What is tapped on the palette.</summary>
    public static Picture ToPicture(EBrush brush) => s_colors.TryGetValue(brush, out var color)
        ? Things.PaintPot(color)
        : Picture.Draw($"{brush}", 200, 200, p =>
        {
            var sheet = Craft.Box(0, 0, 184, 184, 34);
            p.Lift(sheet);
            p.Fill(sheet, Color.White);
            Fill(p, Craft.Box(0, 0, 160, 160, 26), brush);
        });
}

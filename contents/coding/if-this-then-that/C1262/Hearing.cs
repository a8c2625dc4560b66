namespace Tovana.Contents.Coding.C1262;

/// <summary>How a machine understands what somebody says: a voice makes waves, waves become numbers, and in a net of numbers it finds the word.</summary>
internal static class Hearing
{
    private const float Size = 170, Apart = 230, Y = -330;
    private const int Order = 60;

    private static readonly Picture s_wave = Picture.Draw("wave of a voice", 220, 220, static p =>
    {
        float[] heights = [34, 86, 150, 62, 186, 110, 44];
        foreach (var (i, height) in heights.Index())
            p.Fill(Craft.Box((i - 3) * 30, 0, 16, height, 8), Colors.Purple);
    });

    private static readonly Picture s_numbers = Picture.Draw("numbers of a voice", 220, 220, static p =>
    {
        foreach (var (row, digits) in new[] { "0 1 1", "1 0 1" }.Index())
            p.Text(digits, Rect.Around(new(0, 52 - (row * 104)), new(210, 110)), new() { Font = Fonts.Letters, Size = 104, Color = Colors.Ink });
    });

    private static readonly Picture s_net = Picture.Draw("net that finds a word", 220, 220, static p =>
    {
        Vector2[] from = [new(-78, 78), new(-78, 0), new(-78, -78)], middle = [new(0, 42), new(0, -42)], to = [new(78, 0)];
        foreach (var (left, right) in new[] { (from, middle), (middle, to) })
            foreach (var a in left)
                foreach (var b in right)
                    p.Stroke(Shape.Draw(line => line.Move(a.X, a.Y).Line(b.X, b.Y)), Colors.Steel, 7);
        foreach (var at in from.Concat(middle))
            p.Fill(Shape.Circle(at, 20), Colors.Blue);
        p.Fill(Shape.Circle(to[0], 30), Colors.Yellow);
    });

    /// <summary>The four steps side by side, from left to right.</summary>
    public static Node[] Add(Node stage) =>
    [
        .. Arrange.Row(4, Apart).Zip([Pictures.Get("speaking head"), s_wave, s_numbers, s_net], (at, step) =>
            stage.Picture(step.OnCard(Color.White, Size, Size), at + new Vector2(0, Y), order: Order).Node),
    ];
}

namespace Tovana.Contents.Math.MS603.Scripts;

/// <summary>Parts of things that open. The point about which they turn is the middle of each picture; unturned, they point to the right.</summary>
internal static class MS603_Things
{
    private const float Size = 640;

    /// <summary>One half of a pair of scissors: its blade, and beyond the screw its ring.</summary>
    public static Picture Blade(bool isUpper) => Picture.Draw(isUpper ? "scissors" : "lower blade", Size, Size, p => p.At(Matrix3x2.CreateScale(1, isUpper ? 1 : -1), static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(-20, 0).Line(-110, -40)), Colors.Red.Darker(0.08f), 34);
        p.Stroke(Shape.Ellipse(Rect.Around(new(-176, -66), new(130, 96))), Colors.Red, 30);
        p.Solid(Shape.Rounded(6, new(-30, -16), new(-30, 20), new(60, 30), new(270, 0)), Colors.Steel, 8);
        p.Fill(Shape.Circle(15), Colors.Steel.Darker(0.4f));
    }));

    /// <summary>One rib of a folding fan, with its share of the paper.</summary>
    public static Picture Rib(int number, float sweep) => Picture.Draw($"rib {number} of a fan", Size, Size, p =>
    {
        var paper = Shape.Pie(Vector2.Zero, 290, -sweep / 2, sweep).Cut(Shape.Circle(120));
        p.Fill(paper, number % 2 == 0 ? Colors.Pink : Colors.Pink.Lighter(0.4f));
        p.Fill(Shape.Circle(new(215, 0), 13), Color.White.WithAlpha(0.8f));
        p.Fill(Craft.Box(130, 0, 290, 13, 6), Colors.Wood.Darker(0.15f));
        p.Fill(Shape.Circle(17), Colors.Wood.Darker(0.35f));
    });

    /// <summary>A slice whose tip is in the middle.</summary>
    public static Picture Pizza(float sweep) => Picture.Draw("slice", Size + 40, Size + 40, p =>
    {
        p.Fill(Shape.Pie(Vector2.Zero, 330, -sweep / 2, sweep), Color.Rgb(0xC9843F));
        p.Fill(Shape.Pie(Vector2.Zero, 290, -sweep / 2, sweep), Color.Rgb(0xFFC94D));
        foreach (var at in new Vector2[] { new(235, 45), new(165, -22), new(242, -60) })
        {
            p.Fill(Shape.Circle(at, 28), Color.Rgb(0xD8452E));
            p.Fill(Shape.Circle(at + new Vector2(-5, 7), 15), Color.Rgb(0xEF6A4E));
        }
    });

    /// <summary>One half of a book that stands open, seen from above: its cover, and the pages within.</summary>
    public static Picture Cover(bool isUpper) => Picture.Draw(isUpper ? "open book" : "lower cover", Size, Size, p => p.At(Matrix3x2.CreateScale(1, isUpper ? 1 : -1), static p =>
    {
        p.Solid(Craft.Box(128, 13, 290, 26, 10), Colors.Blue, 6);
        p.Fill(Shape.Polygon(new(0, 0), new(262, 0), new(262, -48), new(44, -18)), Colors.Cream);
        foreach (var y in new[] { -12, -24, -36 })
            p.Stroke(Shape.Draw(o => o.Move(60, y * 0.6f).Line(260, y)), Color.Rgb(0xD8CBB0), 2);
    }));

    /// <summary>Three o'clock points up: the hands are turned as all things that open upwards.</summary>
    public static Picture Face { get; } = Picture.Draw("clock with an angle", 470, 470, static p => p.At(Craft.Turned(0, 0, -90), static p =>
    {
        p.Solid(Shape.Circle(225), Colors.Orange, 14);
        p.Fill(Shape.Circle(196), Colors.Cream);
        for (var hour = 1; hour <= 12; hour++)
        {
            var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
            p.Text($"{hour}", Rect.Around(new Vector2(sin, cos) * 165, new(60)), new TextStyle { Size = 40, Color = Colors.Ink, Align = new(0.5f) });
        }
    }));

    public static Picture Hand(float length, float width) => Picture.Draw($"clock hand {length}", 2 * (length + 20), 2 * (length + 20), p =>
        p.Fill(Craft.Box((length / 2) - 8, 0, length + 16, width, width / 2), Colors.Ink));
}

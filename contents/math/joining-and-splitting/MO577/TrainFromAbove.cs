namespace Tovana.Contents.Math.MO577;

/// <summary>An engine as a bird sees it.</summary>
internal static class TrainFromAbove
{
    public static Picture Draw(Color color) => Picture.Draw($"train from above {color}", 110, 180, p =>
    {
        foreach (var x in new[] { -30, 30 })
            p.Fill(Craft.Box(x, 82, 16, 14, 5), Colors.Steel.Darker(0.4f));
        p.Fill(Craft.Box(0, -4, 96, 156, 18), color.Darker(0.35f));
        p.Fill(Craft.Box(0, 26, 62, 104, 30), color);
        p.Fill(Craft.Box(-14, 26, 10, 78, 5), color.Lighter(0.45f));
        p.Fill(Shape.Circle(new(0, 52), 20), Colors.Ink);
        p.Fill(Shape.Circle(new(0, 52), 12), Color.Rgb(0x8A80A8));
        p.Fill(Shape.Circle(new(0, 12), 11), Colors.Yellow);
        p.Fill(Craft.Box(0, -48, 104, 68, 14), Colors.Yellow);
        p.Fill(Craft.Box(0, -48, 80, 46, 10), Colors.Yellow.Lighter(0.35f));
    });
}

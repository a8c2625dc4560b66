namespace Tovana.Contents.Coding.C0965;

/// <summary>What shouldn't lie on a road.</summary>
internal static class Litter
{
    public static Picture Can { get; } = Picture.Draw("empty can", 130, 170, static p => p.At(Craft.Turned(0, 0, -14), static p =>
    {
        p.Fill(Shape.Rounded(16, new(-42, 60), new(42, 60), new(46, 12), new(34, -6), new(46, -24), new(40, -64), new(-40, -64), new(-46, -20), new(-36, 0), new(-46, 20)), Colors.Red);
        p.Fill(Shape.Rounded(6, new(-42, 24), new(43, 10), new(36, -10), new(-38, 2)), Color.White);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 60), new(84, 30))), Color.Rgb(0xD5DAE3));
        p.Fill(Shape.Ellipse(Rect.Around(new(4, 59), new(34, 13))), Colors.Ink.Lighter(0.2f));
        p.Fill(Craft.Box(-26, -20, 9, 70, 4), Color.White.WithAlpha(0.3f));
    }));

    /// <summary>Seen from above, with all its flaps.</summary>
    public static Picture Peel { get; } = Picture.Draw("banana skin", 180, 160, static p =>
    {
        var skin = Color.Rgb(0xFFD23F);
        foreach (var (turn, isInside) in new[] { (20, true), (98, false), (172, false), (250, true), (318, false) })
            p.At(Craft.Turned(0, -4, turn), p =>
            {
                p.Solid(Shape.Draw(static o => o.Move(-16, 0).Curve(-34, 40, -20, 70, -2, 80).Curve(26, 66, 30, 36, 16, 0).Close()), isInside ? Color.Rgb(0xFFF0B5) : skin, 5);
                p.Fill(Shape.Circle(new(-2, 74), 6), Color.Rgb(0x8A6A2E));
            });
        p.Fill(Shape.Circle(new(0, -4), 21), skin.Darker(0.06f));
        p.Fill(Shape.Circle(new(0, -4), 9), Color.Rgb(0x8A6A2E));
    });

    /// <summary>Somebody has spilt something.</summary>
    public static Picture Stain { get; } = Picture.Draw("stain", 190, 150, static p =>
    {
        var colour = Color.Rgb(0x8E5BD0);
        p.Fill(Shape.Soft(new(-70, 6), new(-52, 44), new(-18, 34), new(10, 58), new(40, 36), new(76, 30), new(66, -10), new(78, -40), new(34, -40), new(4, -58), new(-26, -38), new(-62, -44)), colour);
        foreach (var (x, y, size) in new[] { (-84f, 44f, 9f), (86, 56, 8), (-80, -58, 7), (62, -64, 9) })
            p.Fill(Shape.Circle(new(x, y), size), colour);
        p.Fill(Shape.Ellipse(Rect.Around(new(-22, 14), new(44, 18))), Color.White.WithAlpha(0.35f));
    });
}

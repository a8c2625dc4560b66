namespace Tovana.Contents.Exp.E0261;

/// <summary>A watch that counts steps: one sees paws and a number on it, not the time.</summary>
internal static class StepWatch
{
    public static Picture Picture { get; } = Engine.Picture.Draw("watch that counts steps", 150, 200, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(0, side * 72, 74, 52, 14), Colors.Purple, 7);
        p.Solid(Craft.Box(0, 0, 134, 118, 30), Color.Rgb(0x4A4F66), 8);
        p.Fill(Craft.Box(0, 0, 108, 92, 18), Color.Rgb(0xCDEBFA));
        p.Draw(Pictures.Get("paw prints"), Rect.Around(new(0, 19), new(46)));
        p.Text("10", Rect.Around(new(0, -22), new(100, 46)), new TextStyle { Font = Fonts.Letters, Size = 44, Color = Colors.Ink, Align = new(0.5f) });
    });
}

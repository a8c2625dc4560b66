namespace Tovana.Contents.Math.MO614;

/// <summary>What is baked lies on metal, and what waits lies on brown paper.</summary>
internal static class BakingTray
{
    public static Picture Tray { get; } = Picture.Draw("baking tray", 760, 262, static p =>
    {
        var (rim, metal) = (Color.Rgb(0x6F7A8C), Color.Rgb(0xA9B4C4));
        p.Fill(Shape.Rounded(34, new(-340, 118), new(340, 118), new(378, -126), new(-378, -126)), rim);
        p.Fill(Shape.Rounded(28, new(-326, 108), new(326, 108), new(360, -104), new(-360, -104)), metal);
        p.Fill(Shape.Rounded(20, new(-308, 94), new(308, 94), new(338, -92), new(-338, -92)), metal.Lighter(0.25f));
    });

    public static Picture Paper { get; } = Picture.Draw("baking paper", 336, 250, static p =>
    {
        p.Fill(Shape.Rounded(16, new(-146, 118), new(152, 110), new(164, -120), new(-164, -112)), Color.Rgb(0x8E6A4B));
        p.Fill(Shape.Rounded(16, new(-148, 122), new(150, 114), new(162, -114), new(-166, -106)), Color.Rgb(0xB98D66));
    });
}

namespace Tovana.Contents.Math.MO614;

/// <summary>What waits for the oven lies on brown paper.</summary>
internal static class Baking
{
    public static Picture Paper { get; } = Picture.Draw("baking paper", 336, 250, static p =>
    {
        p.Fill(Shape.Rounded(16, new(-146, 118), new(152, 110), new(164, -120), new(-164, -112)), Color.Rgb(0x8E6A4B));
        p.Fill(Shape.Rounded(16, new(-148, 122), new(150, 114), new(162, -114), new(-166, -106)), Color.Rgb(0xB98D66));
    });
}

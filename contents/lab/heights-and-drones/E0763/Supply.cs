namespace Tovana.Contents.Exp.E0763;

/// <summary>Something that Milo can use.</summary>
/// <param name="Line">The key of what it is good for.</param>
public sealed record Supply(Picture Look, string Line)
{
    private static readonly Picture s_blanket = Picture.Draw("blanket", 220, 170, static p =>
    {
        foreach (var (i, y) in new[] { -52f, 0, 52 }.Index())
        {
            var fold = Craft.Box(0, y, 204 - (i * 8), 50, 22);
            p.Solid(fold, i % 2 == 0 ? Colors.Red : Colors.Red.Lighter(0.12f), 7);
            p.Within(fold, p =>
            {
                for (var x = -90; x <= 90; x += 45)
                    p.Fill(Craft.Box(x, y, 14, 60), Colors.Yellow.WithAlpha(0.75f));
            });
        }
    });

    /// <summary>A white case with a plaster on it.</summary>
    private static readonly Picture s_firstAid = Picture.Draw("first-aid kit", 230, 190, static p =>
    {
        p.Stroke(Craft.Box(0, 62, 74, 50, 18), Color.Rgb(0x6B6F88), 13);
        p.Solid(Craft.Box(0, -16, 214, 140, 26), Color.White, 11);
        p.Fill(Craft.Box(0, 30, 214, 10), Colors.Green);
        p.At(Matrix3x2.CreateRotation(0.5f) * Matrix3x2.CreateTranslation(0, -28), static p =>
        {
            p.Fill(Craft.Box(0, 0, 112, 38, 19), Color.Rgb(0xF2B98F));
            p.Fill(Craft.Box(0, 0, 40, 38), Color.Rgb(0xFBDDC4));
        });
    });

    public static IReadOnlyList<Supply> All { get; } =
    [
        new(Pictures.Get("glass of milk"), E0763_SoundKey.bi_11), new(Pictures.Get("umbrella"), E0763_SoundKey.bi_12), new(Pictures.Get("soccer ball"), E0763_SoundKey.bi_13),
        new(s_blanket, E0763_SoundKey.bi_14), new(Pictures.Get("red apple"), E0763_SoundKey.bi_15), new(Things.Bottle(0.9f, Color.Rgb(0x7CC8F0)), E0763_SoundKey.bi_16),
        new(Pictures.Get("canned food"), E0763_SoundKey.bi_19), new(Pictures.Get("flashlight"), E0763_SoundKey.bi_18), new(s_firstAid, E0763_SoundKey.bi_17),
    ];
}

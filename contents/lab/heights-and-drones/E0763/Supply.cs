namespace Tovana.Contents.Exp.E0763;

/// <summary>Something that Milo can use.</summary>
/// <param name="Name">The key of what it is called.</param>
/// <param name="Line">The key of what it is good for.</param>
public sealed record Supply(Picture Look, string Name, string Line)
{
    /// <summary>Folded, with checks and a fringe.</summary>
    private static readonly Picture s_blanket = Picture.Draw("blanket", 220, 190, static p =>
    {
        var cloth = Colors.Purple.Lighter(0.2f);
        for (var x = -84; x <= 84; x += 14)
            p.Fill(Craft.Box(x, -72, 7, 40, 3.5f), Colors.Yellow);
        foreach (var (y, height, color) in new[] { (-26f, 76f, cloth.Darker(0.12f)), (18, 132, cloth) })
        {
            var fold = Craft.Box(0, y, 200, height, 26);
            p.Solid(fold, color, 7);
            p.Within(fold, p =>
            {
                for (var x = -66; x <= 66; x += 44)
                    p.Fill(Craft.Box(x, y, 14, height), Color.White.WithAlpha(0.4f));
                for (var line = -44; line <= 44; line += 44)
                    p.Fill(Craft.Box(0, y + line, 200, 14), Color.White.WithAlpha(0.4f));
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
        new(Pictures.Get("glass of milk"), E0763_SoundKey.bi_02, E0763_SoundKey.bi_11),
        new(Pictures.Get("umbrella"), E0763_SoundKey.bi_03, E0763_SoundKey.bi_12),
        new(Pictures.Get("soccer ball"), E0763_SoundKey.bi_04, E0763_SoundKey.bi_13),
        new(s_blanket, E0763_SoundKey.bi_05, E0763_SoundKey.bi_14),
        new(Pictures.Get("red apple"), E0763_SoundKey.bi_06, E0763_SoundKey.bi_15),
        new(Things.Bottle(0.9f, Color.Rgb(0x7CC8F0)), E0763_SoundKey.bi_07, E0763_SoundKey.bi_16),
        new(Pictures.Get("carrot"), E0763_SoundKey.bi_10, E0763_SoundKey.bi_19),
        new(Pictures.Get("flashlight"), E0763_SoundKey.bi_09, E0763_SoundKey.bi_18),
        new(s_firstAid, E0763_SoundKey.bi_08, E0763_SoundKey.bi_17),
    ];
}

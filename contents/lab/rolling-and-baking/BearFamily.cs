namespace Tovana.Contents.Exp;

/// <summary>Papa bear, who can sleep anywhere, and little Tobi, who then has to look after him.</summary>
internal static class BearFamily
{
    public static Color PapasFur { get; } = Color.Rgb(0x86563C);

    public static SkeletonData Papa { get; } = Bear("Papa bear", PapasFur);

    /// <summary>Papa bear with snowflakes all over his fur.</summary>
    public static SkeletonData SnowyPapa { get; } = Bear("Papa bear in the snow", PapasFur.Lighter(0.42f));

    public static SkeletonData Tobi { get; } = Cast.Of(new Look("Tobi", Color.Rgb(0xC08A5E))
    {
        Muzzle = Color.Rgb(0xF6DDBB),
        Belly = Color.Rgb(0xF1CFA4),
        Scarf = Colors.Red,
        Size = 0.68f,
        Manner = Manner.Lively,
    });

    /// <summary>Where papa fell asleep.</summary>
    public static Backdrop Woods { get; } = Backdrops.Meadow.In(Season.Autumn).At(Daytime.Evening);

    /// <summary>The same place on the next morning.</summary>
    public static Backdrop MorningWoods { get; } = Woods.At(Daytime.Day);

    private static SkeletonData Bear(string name, Color fur) => Cast.Of(new Look(name, fur)
    {
        Muzzle = Color.Rgb(0xE3BB92),
        Belly = Color.Rgb(0xCF9F74),
        InnerEar = Color.Rgb(0xDB9A68),
        Scarf = Colors.Green,
        Size = 1.15f,
        Build = new(Width: 1.2f, Legs: 0.85f) { Limbs = 1.15f },
        Manner = Manner.Cosy,
        Pace = 0.9f,
        Spring = 0.85f,
    });
}

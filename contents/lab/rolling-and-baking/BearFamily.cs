namespace Tovana.Contents.Exp;

/// <summary>Papa bear, who can sleep anywhere, and little Tobi, who then has to look after him.</summary>
internal static class BearFamily
{
    public static SkeletonData Papa => Cast.Rudov;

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
}

namespace Tovana.Contents.Exp;

/// <summary>A little frog and his grandmother. Without water their skin turns pale, and shade keeps them green.</summary>
internal static class Frogs
{
    private static readonly Look s_frog = Guests.LookOf("frog");

    private static readonly Dictionary<FrogSkin, Color> s_colors = new() { [FrogSkin.Dry] = Color.Rgb(0xBCC996), [FrogSkin.Damp] = Color.Rgb(0x93C268), [FrogSkin.Well] = s_frog.Fur };

    /// <summary>The colour of a frog who is well.</summary>
    public static Color Green => s_frog.Fur;

    private static readonly SkeletonData?[] s_little = new SkeletonData?[s_colors.Count], s_grandmother = new SkeletonData?[s_colors.Count];

    /// <summary>Speaks like a boy.</summary>
    public static SkeletonData Little(FrogSkin skin = FrogSkin.Well) => s_little[(int)skin] ??= Cast.Of(Dyed(skin) with
    {
        Name = "little frog",
        Size = 0.82f,
        Build = new(Width: 0.98f, Legs: 0.8f, Head: 1.06f),
        Manner = Manner.Lively,
    });

    /// <summary>Speaks like a woman, and has glasses and a warm scarf.</summary>
    public static SkeletonData Grandmother(FrogSkin skin = FrogSkin.Well) => s_grandmother[(int)skin] ??= Cast.Of(Dyed(skin) with
    {
        Name = "grandmother frog",
        HasGlasses = true,
        Scarf = Color.Rgb(0xB48BE8),
        Dress = Dress.Skirt,
        DressColor = Color.Rgb(0x8E6BC8),
        Size = 1.04f,
        Pace = 0.85f,
        Manner = Manner.Cosy,
    });

    /// <summary>Gives a frog that is on show another skin; whatever it does goes on.</summary>
    public static void Turn(this ISkeletonView frog, FrogSkin skin) =>
        frog.Skeleton.SetSkin((frog.Skeleton.Data.Name == "little frog" ? Little(skin) : Grandmother(skin)).DefaultSkin);

    private static Look Dyed(FrogSkin skin)
    {
        var color = s_colors[skin];
        return s_frog with { Fur = color, HeadColor = color, Nape = color, Arms = color, Belly = color.Lighter(0.45f), Muzzle = color.Lighter(0.55f) };
    }
}

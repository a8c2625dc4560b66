namespace Tovana.Stock;

/// <summary>Clocks with a face and legs. Numbers and hands hang on the dial: on the bone "head".</summary>
public static class LivingClocks
{
    /// <summary>From the bone "head" up to the middle of the dial, and from there to its rim.</summary>
    public const float Middle = 95, Radius = 95;

    /// <summary>How large the dial is on such a body.</summary>
    public const float Size = 3;

    /// <summary>A clock that speaks like the one whose name it has: "father 1", "mother 2".</summary>
    public static SkeletonData Make(string name, Color color) => Biped.Make(new Look(name, color.Darker(0.12f))
    {
        OwnHead = FancyHeads.Clock(color),
        Belly = color.Lighter(0.35f),
        Shoes = color.Darker(0.4f),
        Build = new(Width: 1.3f, Legs: 0.9f, Head: Size),
    });
}

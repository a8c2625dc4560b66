namespace Tovana.Contents.Math.MM674;

/// <summary>The inside of an open wardrobe: three levels with three things each, so that one can count them.</summary>
internal static class Shelves
{
    /// <summary>Where its middle is above the foot of the wardrobe.</summary>
    public const float Middle = 181;

    /// <summary>How large each thing is in there.</summary>
    public const float ThingSize = 86;

    private const float Width = 232, Height = 292, Level = 97, Thick = 9, Apart = 76;
    private const int InLevel = 3;

    public static Picture Draw(Color wood, bool hang) => Picture.Draw($"shelves {wood} {hang}", Width, Height, p =>
    {
        p.Fill(Craft.Box(0, 0, Width, Height, 7), wood.Darker(0.45f));
        for (var level = 0; level < InLevel; level++)
            if (hang)
                p.Fill(Craft.Box(0, TopOf(level) - 9, Width, 7, 3), Colors.Steel);
            else
                p.Fill(Craft.Box(0, TopOf(level) - Level + (Thick / 2), Width, Thick, 3), wood.Lighter(0.1f));
    });

    /// <summary>Where the next thing comes to lie, seen from the foot of the wardrobe.</summary>
    public static Vector2 SpotOf(int i) => new(((i % InLevel) - 1) * Apart, Middle + TopOf(i / InLevel) - (Level / 2) + (Thick / 2));

    private static float TopOf(int level) => (Height / 2) - (level * Level);
}

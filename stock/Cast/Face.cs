namespace Tovana.Stock;

/// <summary>Where the parts of a face are, seen from the neck, and what they look like.</summary>
internal sealed record Face
{
    /// <summary>The right eye; the left one is on the other side.</summary>
    public Vector2 Eye { get; init; } = new(41, 80);

    public Vector2 Mouth { get; init; } = new(0, 38);
    public Beak Beak { get; init; }

    /// <summary>Seen from the side, with only the right eye.</summary>
    public bool IsSide { get; init; }

    public bool HasGlasses { get; init; }

    /// <summary>Whether the mouth is one of a person, without a snout.</summary>
    public bool IsPlain { get; init; }

    public Color Eyes { get; init; } = Color.Rgb(0x3A2B3C);

    /// <summary>The colour of lids in moods, where that of the eyes can't be seen.</summary>
    public Color Lids { get => field.A > 0 ? field : Eyes; init; }

    /// <summary>Most animals have brows only in moods.</summary>
    public Brows? Brows { get; init; }

    /// <summary>How high brows are above the eyes in moods, with room to go up.</summary>
    public float BrowHeight => HasGlasses ? 46 : 34;
}

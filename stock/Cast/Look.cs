namespace Tovana.Stock;

/// <summary>How a character on two legs looks: colours and shapes of its head, body and clothes.</summary>
public sealed record Look(string Name, Color Fur)
{
    public Color Belly { get; init; } = Fur.Lighter(0.45f);
    public Color Muzzle { get; init; } = Fur.Lighter(0.55f);
    public Color Nose { get; init; } = Color.Rgb(0x4A3440);
    public Color InnerEar { get; init; } = Color.Rgb(0xFFB3B8);
    public Ears Ears { get; init; } = Ears.Round;

    /// <summary>The shirt; without one the belly shows.</summary>
    public Color? Shirt { get; init; }

    public Color? Scarf { get; init; }

    /// <summary>Whether there is a beak instead of a muzzle.</summary>
    public bool HasBeak { get; init; }

    /// <summary>Whether round glasses sit on the nose.</summary>
    public bool HasGlasses { get; init; }

    /// <summary>Dark patches around the eyes.</summary>
    public Color? Patches { get; init; }

    /// <summary>A head from the pictures instead of a drawn one; it does not blink.</summary>
    public Picture? Head { get; init; }

    /// <summary>How large the figure is beside the others.</summary>
    public float Size { get; init; } = 1;

    /// <summary>How lively it moves: slower below 1, quicker above.</summary>
    public float Pace { get; init; } = 1;
}

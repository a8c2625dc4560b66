namespace Tovana.Stock;

/// <summary>A scale to measure with: so many numbered marks after zero, and how far they are apart.</summary>
public sealed record RulerLook(int Marks, float Apart)
{
    /// <summary>How much each numbered mark is more than the one before.</summary>
    public int Step { get; init; } = 1;

    /// <summary>Into how many parts small marks divide each step.</summary>
    public int Parts { get; init; } = 2;

    /// <summary>What is written behind the zero, like "cm"; mostly nothing.</summary>
    public string Unit { get; init; } = "";

    /// <summary>Whether it counts upwards, with things to its right; else it counts to the right, and things lie on its upper edge.</summary>
    public bool Stands { get; init; }

    /// <summary>Whether it is a tape that runs out of its case.</summary>
    public bool IsTape { get; init; }

    /// <summary>Whether there is nothing but its marks, as on a glass.</summary>
    public bool IsBare { get; init; }

    /// <summary>How broad it is.</summary>
    public float Width { get; init; } = 104;

    public float NumberSize { get; init; } = 40;

    public Color Color { get; init; } = Color.Rgb(0xFFD873);

    /// <summary>How long the whole scale is.</summary>
    public float Length => Marks * Apart;
}

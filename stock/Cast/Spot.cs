namespace Tovana.Stock;

/// <summary>Where a hand can be.</summary>
internal enum Spot
{
    /// <summary>As the character holds its hands when it has nothing to do.</summary>
    Rest,
    Side,
    Hip,
    Belly,
    Front,
    Out,
    Up,
    Top,
    Cheek,
    Mouth,
    Back,
}

namespace Tovana.Stock;

/// <summary>What one sees of a van or a bus from above.</summary>
public enum VanRoof
{
    Hatches,
    Ladder,
    Cross,

    /// <summary>A large cone that says what it sells.</summary>
    IceCream,

    /// <summary>No roof: what it carries is seen.</summary>
    Apples,
}

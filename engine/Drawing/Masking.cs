namespace Tovana.Engine;

/// <summary>What masks do to something.</summary>
public enum Masking
{
    /// <summary>It shows whole.</summary>
    None,
    /// <summary>It shows only where a mask is.</summary>
    Inside,
    /// <summary>It shows only where no mask is.</summary>
    Outside,
}

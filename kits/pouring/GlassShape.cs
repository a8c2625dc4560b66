namespace Tovana.Modules.Pouring;

/// <summary>How a glass looks from the side.</summary>
public enum GlassShape
{
    Straight,
    Tapered,

    /// <summary>A round jar.</summary>
    Round,
}

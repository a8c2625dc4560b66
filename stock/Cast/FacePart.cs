namespace Tovana.Stock;

/// <summary>What a face says something with.</summary>
public enum FacePart
{
    /// <summary>The eyes with their brows.</summary>
    Eyes,
    Mouth,

    /// <summary>The whole head.</summary>
    Head,
}

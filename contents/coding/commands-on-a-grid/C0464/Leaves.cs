namespace Tovana.Contents.Coding.C0464;

/// <summary>What one sees of a crop as long as it is in the ground.</summary>
public enum Leaves
{
    Feathers,
    Round,

    /// <summary>Round leaves, and yellow flowers.</summary>
    Peanut,
    Spikes,
}

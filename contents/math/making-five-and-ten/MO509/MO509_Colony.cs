namespace Tovana.Contents.Math.MO509.Script;

/// <summary>Six ants who meet and part again. They live as long as both stages.</summary>
public sealed class MO509_Colony : Component
{
    /// <summary>In the big room they stand in this order: first those who came from the left.</summary>
    public SkeletonRenderer[] ants = [];

    /// <summary>How many they are, in the big room.</summary>
    public Node sumNum = null!;

    /// <summary>The bedrooms, with the ways that lead there.</summary>
    public Node lastRoom = null!;

    /// <summary>Where they stood in the upper rooms, and in the big one.</summary>
    public Node[] upperSilhouettes = [], middleSilhouettes = [];
}

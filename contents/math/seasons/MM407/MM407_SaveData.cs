namespace Tovana.Contents.Math.MM407;

/// <summary>A thing of the garden as it is kept.</summary>
public sealed class MM407_SaveData : PlacedThing
{
    /// <summary>The petals on a flower; below 0 for none.</summary>
    public int petalType = -1;
}

namespace Tovana.Contents.Math.Seasons;

/// <summary>A thing or a friend as they are kept, with what the friend has.</summary>
public sealed class ItemRecord : PlacedThing
{
    /// <summary>The type of the friend's item; below 0 for none.</summary>
    public int itemType = -1;
}

namespace Tovana.Modules.OpenWorld;

/// <summary>Somebody who lives in the garden. The child can carry them about.</summary>
public sealed class GardenFriend : PlavoPlacementObject
{
    public int objectType;

    public override int GetObjectType() => objectType;
}

namespace Tovana.Contents.Math.MM402;

/// <summary>A sand castle that can be carried. From the tray it doesn't come into the water.</summary>
public sealed class MM402_Object : PlavoPlacementObject
{
    public EMM402_ObjectType objectType;

    public bool IsInWater => Node.FindAbove<ItemStage>()!.water!.Holds(Node.Position);

    public override int GetObjectType() => (int)objectType;

    public override bool CheckPlacement() => !IsNew || !IsInWater;
}

namespace Tovana.Contents.Math.MM401;

/// <summary>Somebody or something in the valley.</summary>
public sealed class MM401_Object : PlavoPlacementObject
{
    public EMM401_ObjectType objectType;

    /// <summary>Bees may stay in the air.</summary>
    protected override bool StaysOnGround => objectType != EMM401_ObjectType.Bee;

    public override int GetObjectType() => (int)objectType;

    public override bool CheckPlacement() => !StaysOnGround || base.CheckPlacement();
}

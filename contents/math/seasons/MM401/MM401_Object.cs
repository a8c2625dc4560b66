namespace Tovana.Contents.Math.MM401;

/// <summary>Somebody or something in the valley.</summary>
public sealed class MM401_Object : PlavoPlacementObject
{
    private const int InFront = 1000;

    public EMM401_ObjectType objectType;

    /// <summary>Bees may stay in the air.</summary>
    protected override bool StaysOnGround => objectType != EMM401_ObjectType.Bee;

    /// <summary>A bee that is brought to a flower flies before it, and not behind.</summary>
    protected override int Depth => StaysOnGround ? base.Depth : InFront + base.Depth;

    public override int GetObjectType() => (int)objectType;

    public override bool CheckPlacement() => !StaysOnGround || base.CheckPlacement();
}

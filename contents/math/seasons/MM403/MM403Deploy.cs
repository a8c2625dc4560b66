namespace Tovana.Contents.Math.MM403;

/// <summary>Somebody in the orchard.</summary>
public sealed class MM403Deploy : PlavoPlacementObject
{
    public int objectType;

    /// <summary>Whether it may stay in the air.</summary>
    public bool flies;

    protected override bool StaysOnGround => !flies;

    public override int GetObjectType() => objectType;

    public override bool CheckPlacement() => flies || base.CheckPlacement();
}

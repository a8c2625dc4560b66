namespace Tovana.Contents.Math.MM409;

/// <summary>Somebody in the field.</summary>
public sealed class MM409_Object : PlavoPlacementObject
{
    public EMM409_ObjectType mm409ObjectType;

    public override int GetObjectType() => (int)mm409ObjectType;
}

namespace Tovana.Contents.Math.MM407;

/// <summary>Something in the garden.</summary>
public class MM407_Object : PlavoPlacementObject
{
    public EMM407_ObjectType objectType;

    public override int GetObjectType() => (int)objectType;
}

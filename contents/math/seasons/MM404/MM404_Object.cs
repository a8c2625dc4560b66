namespace Tovana.Contents.Math.MM404;

/// <summary>Somebody in the snow.</summary>
public sealed class MM404_Object : PlavoPlacementObject
{
    public EMM404_ObjectType objectType;

    public override int GetObjectType() => (int)objectType;
}

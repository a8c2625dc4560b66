namespace Tovana.Contents.Math.MM410;

/// <summary>A snowman or a castle of snow.</summary>
public sealed class MM410_Object : PlavoPlacementObject
{
    public EMM410_ObjectType mm410ObjectType;

    public override int GetObjectType() => (int)mm410ObjectType;
}

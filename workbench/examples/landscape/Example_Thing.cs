namespace Tovana.SchoolDebug.Examples.Landscape;

/// <summary>Who and what stands there, known by a number.</summary>
public sealed class Example_Thing : PlavoPlacementObject
{
    public int type;

    public override int GetObjectType() => type;
}

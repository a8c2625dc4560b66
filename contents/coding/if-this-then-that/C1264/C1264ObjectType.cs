namespace Tovana.Contents.Coding.C1264;

/// <summary>The colour of a parcel, and of the truck to which it belongs.</summary>
public enum C1264ObjectType
{
    Red,
    Yellow,
    Blue,
}

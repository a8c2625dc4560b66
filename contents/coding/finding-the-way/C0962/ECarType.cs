namespace Tovana.Contents.Coding.C0962;

/// <summary>The cars of the garage.</summary>
public enum ECarType
{
    Sedan,
    Delorean,
    Suv,
    Truck,
    Bus,
    Motorcycle,
}

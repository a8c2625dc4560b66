namespace Tovana.Contents.Coding.C0962;

/// <summary>What of a car is painted by itself.</summary>
public enum EPartsType
{
    None,
    Body,
    FrontBumper,
    BackBumper,
    FrontDoor,
    BackDoor,
}

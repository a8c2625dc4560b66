namespace Tovana.Contents.Coding.C0364;

/// <summary>Who hides in the cold.</summary>
public enum EAnimalType
{
    HarpSeal = 1,
    Reindeer,
    Narwhal,
    SnowyOwl,
    ElephantSeal,
    ArcticFox,
    Grampus,
}

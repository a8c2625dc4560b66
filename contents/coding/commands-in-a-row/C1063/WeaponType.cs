namespace Tovana.Contents.Coding.C1063;

/// <summary>What comes on the belts.</summary>
public enum WeaponType
{
    Hammer,
    Spear,
}

namespace Tovana.Contents.Math.MN415;

/// <summary>How a picture shows its number.</summary>
public enum EItemType
{
    Star,
    Finger,
    Dot,
}

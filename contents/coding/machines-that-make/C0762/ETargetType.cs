namespace Tovana.Contents.Coding.C0762;

/// <summary>Clothes that can be printed.</summary>
public enum ETargetType
{
    Tshirt,
    Shirt,
    Hoodie,
    Pants,
}

namespace Tovana.Contents.Exp;

/// <summary>What a sunshade looks like from above.</summary>
public enum ShadeShape
{
    Butterfly,
    Flower,
    Leaf,
    Pizza,
}

namespace Tovana.Contents.Exp;

/// <summary>What a cupcake tastes of. Its paper case has the colour of what belongs into it.</summary>
public enum Flavour
{
    Chocolate,
    Strawberry,
}

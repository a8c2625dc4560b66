namespace Tovana.Contents.Exp;

/// <summary>What is on top of a finished cupcake.</summary>
public enum Cream
{
    Vanilla,
    Strawberry,
    Chocolate,
}

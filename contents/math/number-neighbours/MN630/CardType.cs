namespace Tovana.Contents.Math.MN630.Scripts;

/// <summary>Which numbers a card takes.</summary>
public enum CardType
{
    Smaller,
    Bigger,
}

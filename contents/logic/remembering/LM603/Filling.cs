namespace Tovana.Contents.Logic.LM603;

/// <summary>What can be in a sandwich. The names are those of its pictures and of its words.</summary>
public enum Filling
{
    Cheese,
    Ham,
    Lettuce,
    Tomato,
}

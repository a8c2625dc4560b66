namespace Tovana.Contents.Logic.LM606;

/// <summary>What can lie on a pizza. The names are those of its pictures and of its words.</summary>
public enum ToppingEnum
{
    Pepperoni,
    Mushroom,
    Tomato,
    Olive,
    Shrimp,
}

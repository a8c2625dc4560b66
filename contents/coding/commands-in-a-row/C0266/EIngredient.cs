namespace Tovana.Contents.Coding.C0266;

/// <summary>What goes into a fish bun. Its blocks are called the same.</summary>
public enum EIngredient
{
    Dough,
    Redbean,
}

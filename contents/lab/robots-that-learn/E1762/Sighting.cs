namespace Tovana.Contents.Exp.E1762;

/// <summary>What there is to be seen in a picture.</summary>
public enum Sighting
{
    WhaleShark,
    PartOfOne,
    YoungOne,
    SomebodyElse,
}

namespace Tovana.Contents.Exp.E1063;

/// <summary>What rides by on the belt. The last two are no rubbish at all.</summary>
public enum eTrashType
{
    plastic,
    glass,
    can,
    coralreef,
    fish,
}

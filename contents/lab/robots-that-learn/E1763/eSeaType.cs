namespace Tovana.Contents.Exp.E1763;

/// <summary>Where a whale shark was found.</summary>
public enum eSeaType
{
    Pacific,
    Atlantic,
    Indian,
}

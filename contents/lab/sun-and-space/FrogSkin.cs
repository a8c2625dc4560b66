namespace Tovana.Contents.Exp;

/// <summary>How much water is in a frog's skin.</summary>
public enum FrogSkin
{
    Dry,
    Damp,
    Well,
}

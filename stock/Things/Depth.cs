namespace Tovana.Stock;

/// <summary>Which part of something hollow is drawn: what one puts between its back and its front lies inside.</summary>
public enum Depth
{
    Whole,
    Back,
    Front,
}

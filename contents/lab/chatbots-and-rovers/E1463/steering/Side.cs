namespace Tovana.Contents.Exp.E1463;

/// <summary>Where the crane can fly, and which of the two buttons is meant.</summary>
public enum Side
{
    Left,
    Right,
}

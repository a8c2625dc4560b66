namespace Tovana.Contents.Exp.E0163;

/// <summary>Which way the wheel turns.</summary>
public enum Turn
{
    Left,
    Right,
}

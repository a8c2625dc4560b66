namespace Tovana.Contents.Exp.E1163;

/// <summary>What begins a script of the car.</summary>
public enum When
{
    Left,
    Right,
    Candy,
    Arrive,
}

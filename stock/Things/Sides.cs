namespace Tovana.Stock;

/// <summary>The sides on which something is open or goes on.</summary>
[Flags]
public enum Sides
{
    None = 0,
    Left = 1,
    Up = 2,
    Right = 4,
    Down = 8,
}

namespace Tovana.Stock;

/// <summary>When a hand is where, as a share of the movement's length, and how far beside that place.</summary>
internal readonly record struct Reach(float At, Spot Spot, float X = 0, float Y = 0)
{
    public static implicit operator Reach((float At, Spot Spot) key) => new(key.At, key.Spot);

    public static implicit operator Reach((float At, Spot Spot, float X, float Y) key) => new(key.At, key.Spot, key.X, key.Y);
}

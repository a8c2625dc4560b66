namespace Tovana.Engine;

/// <summary>How far a node swings out of its place, turn and size.</summary>
/// <param name="Growth">A share of its size, whatever that is meanwhile.</param>
/// <param name="Size">What comes on top of that.</param>
/// <param name="Coming">How much of it is there yet, while it pops up.</param>
internal sealed record Swing(Vector3 Way, Quaternion Turn, Vector3 Growth, Vector3 Size, float Coming)
{
    public static readonly Swing None = new(Vector3.Zero, Quaternion.Identity, Vector3.One, Vector3.Zero, 1);
}

namespace Tovana.Stock;

/// <summary>How feet take turns, in shares of a round: when each is set down, and how long it stands.</summary>
internal sealed record Footwork(float Stride, float Lift, float Bounce, params float[] Phases)
{
    public float Standing { get; init; } = 0.5f;

    /// <summary>How far a figure has to go in one round so that its feet don't slide.</summary>
    public float Way => 2 * Stride / Standing;
}

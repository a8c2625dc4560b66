namespace Tovana.Contents.Math.MS401;

/// <summary>Where it rains, and what comes of it.</summary>
/// <param name="Ground">The land or the water, seen from above.</param>
/// <param name="Sky">The colours of the sky, from above to below.</param>
/// <param name="Shapes">What lines make, with their colours.</param>
/// <param name="Clouds">The things that the clouds look like.</param>
public sealed record RainWorld(Backdrop Ground, Color[] Sky, (Form Form, Color Color)[] Shapes, string[] Clouds)
{
    /// <summary>What the film says: of one drop, of many, and of lines.</summary>
    public required (string Drop, string Drops, string Lines) Story { get; init; }
}

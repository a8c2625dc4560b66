namespace Tovana.Contents.Logic.Railways;

/// <summary>A place of a journey in which a rail is missing.</summary>
/// <param name="At">Where it lies, in backdrops to the right and up.</param>
public sealed record Stop(Backdrop Where, Vector2 At, RailKind Missing, RailKind[] Wrong, string Hi, string Question, string Smile)
{
    /// <summary>The six rails before the gap, and as many after it as the view needs; level ones where none are given.</summary>
    public RailKind[] Before { get; init; } = [];

    /// <inheritdoc cref="Before"/>
    public RailKind[] After { get; init; } = [];

    /// <summary>How high the gap begins.</summary>
    public float Height { get; init; } = 40;

    /// <summary>Whether the rails lie turned the other way than elsewhere.</summary>
    public bool LiesOtherWay { get; init; }

    /// <summary>Whether the pillars stand on clouds there.</summary>
    public bool IsOnClouds { get; init; }

    /// <summary>What is said at the end of the journey.</summary>
    public string Arrival { get; init; } = "";
}

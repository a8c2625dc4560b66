namespace Tovana.Contents.Math.FlatShapes;

/// <summary>The keys of what is heard while the child meets a shape, where each has its own.</summary>
public sealed record MeetLines
{
    /// <summary>The sound with which it comes, or wakes up.</summary>
    public required string Steps { get; init; }
    public required string Arrives { get; init; }
    public required string Hello { get; init; }
    public required string TouchCorner { get; init; }
    public required string Corners { get; init; }
    public required string TouchSide { get; init; }
    public required string Sides { get; init; }

    /// <summary>The sides light up one after the other with it.</summary>
    public required string CountSides { get; init; }

    public required string Ending { get; init; }
    public required string Goodbye { get; init; }

    /// <summary>Said when the child has touched a side in place of a corner, and the other way round, where that isn't right, too.</summary>
    public string NoCorner { get; init; } = "";

    public string NoSide { get; init; } = "";

    /// <summary>Said when the child has touched its face in place of a corner, or of a side.</summary>
    public string FaceNoCorner { get; init; } = "";

    public string FaceNoSide { get; init; } = "";
}

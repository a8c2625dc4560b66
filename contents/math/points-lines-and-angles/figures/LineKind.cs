namespace Tovana.Contents.Math.PointsLinesAndAngles;

/// <summary>How many ends a line has.</summary>
public enum LineKind
{
    /// <summary>It begins and ends.</summary>
    Segment,

    /// <summary>It only begins.</summary>
    Ray,

    /// <summary>It does neither.</summary>
    Straight,
}

namespace Tovana.Contents.Coding.C1264;

/// <summary>What the blocks say: which way the robot takes a parcel.</summary>
public enum C1264_CommandType
{
    Up,
    Right,
    Down,

    /// <summary>A frame for parcels of one colour.</summary>
    If,

    /// <summary>The belt brings the next one.</summary>
    Next,
}

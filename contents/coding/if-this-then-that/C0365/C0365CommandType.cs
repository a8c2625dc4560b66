namespace Tovana.Contents.Coding.C0365;

/// <summary>What the blocks say.</summary>
public enum C0365CommandType
{
    Move,
    Scan,
    Grab,

    /// <summary>A frame for one kind of thing: what lies in it is done there.</summary>
    If,
}

namespace Tovana.Contents.Coding.C1065;

/// <summary>What the blocks say.</summary>
public enum C1065CommandType
{
    Move,
    Shovel,
    Hammer,

    /// <summary>A frame for one kind of thing: what lies in it is done there.</summary>
    If,
}

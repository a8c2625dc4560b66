namespace Tovana.Contents.Exp.E1863;

/// <summary>What the blocks say.</summary>
public enum eCodingType
{
    /// <summary>The robot goes from tree to tree, on and on.</summary>
    Walk,

    /// <summary>A frame: at such an apple the robot does what lies in it.</summary>
    IF_Block,

    /// <summary>Cuts off the leaf that keeps the sun away.</summary>
    Cut_Block,

    /// <summary>Picks the apple.</summary>
    Get_Block,
}

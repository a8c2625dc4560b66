namespace Tovana.Contents.Coding.C0064;

/// <summary>What the blocks say.</summary>
public enum EBlock
{
    /// <summary>He goes on and on.</summary>
    Walk,

    /// <summary>A frame: at such a thing he does what lies in it.</summary>
    At,

    Jump,
    Eat,
}

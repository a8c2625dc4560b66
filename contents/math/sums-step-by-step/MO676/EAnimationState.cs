namespace Tovana.Contents.Math.MO676;

/// <summary>What the tiger does.</summary>
public enum EAnimationState
{
    None,

    /// <summary>It goes to and fro.</summary>
    Walk,

    /// <summary>It rears up, to see the children.</summary>
    Up,

    /// <summary>They have got away a little.</summary>
    Sad,

    /// <summary>It reaches for them.</summary>
    FrontPaws,
}

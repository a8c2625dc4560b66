namespace Tovana.Contents.Math.MM404;

/// <summary>What a snowman needs.</summary>
public enum EPartType
{
    None = 0,
    Arm = 1,
    Hat = 2,
    Eyes = 4,
    Mouth = 8,
    Nose = 16,
    Muffler = 32,
}

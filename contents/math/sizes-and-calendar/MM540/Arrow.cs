namespace Tovana.Contents.Math.MM540.Scripts;

/// <summary>The side of a cup.</summary>
public enum Arrow
{
    L,
    R,
}

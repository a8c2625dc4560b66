namespace Tovana.Contents.Math.MM519.Scripts;

/// <summary>A free chair. It is near one of the two friends, and far from the other.</summary>
public sealed class MM519_Chair : DropPlace
{
    /// <summary>The friend it is near: 0 is the left one, 1 the right one.</summary>
    public int friend;
}

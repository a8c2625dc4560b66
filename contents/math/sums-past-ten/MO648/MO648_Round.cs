namespace Tovana.Contents.Math.MO648.Scripts;

/// <summary>Two friends who want so many blocks each.</summary>
/// <param name="IsWritten">Whether the child writes how many both have together.</param>
public sealed record MO648_Round(int Left, int Right, Backdrop Where, SkeletonData LeftFriend, SkeletonData RightFriend, string LeftWish, string RightWish, bool IsWritten = false)
{
    public string Sum => Formula.Sum(Left, Right);
}

namespace Tovana.Contents.Logic.LM607;

/// <summary>A toy, and how somebody plays with it.</summary>
/// <param name="Picture">The whole toy.</param>
/// <param name="Height">Its height on the bench.</param>
/// <param name="Play">What its owner does.</param>
/// <param name="IsHeld">Whether it is in the hand meanwhile; else it stands before its owner.</param>
public sealed record Toy(Picture Picture, float Height, string Play, bool IsHeld = true)
{
    /// <summary>A part of it that is in the hand while the rest stands there, and its height.</summary>
    public (Picture InHand, float Height, Picture Standing)? Part { get; init; }
}

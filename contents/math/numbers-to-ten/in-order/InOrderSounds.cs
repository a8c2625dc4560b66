namespace Tovana.Contents.Math.InOrder;

/// <summary>What all lectures of this kind have in their sound tables.</summary>
internal static class InOrderSounds
{
    /// <summary>All come up; the friend has eaten, goes back without, lines up with what it found, and leaps for joy.</summary>
    public const string Appear = "ObjectActive", Glad = "Success", Back = "Back", LineUp = "ClearMove", Leap = "c0263_05_jump";

    /// <summary>Ask whoever has taken a number too early: for the first one, and for each after it.</summary>
    public const string First = "First", Next = "Next";
}

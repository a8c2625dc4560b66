namespace Tovana.Contents.Exp.E0562;

/// <summary>A part of a computer introduces itself, and tells more whenever the child touches it.</summary>
public sealed class E0562_Interactive1_Info : Component
{
    public SkeletonRenderer figure = null!;

    /// <summary>What it is called.</summary>
    public WordBubble word = null!;
    public TellingThings telling = null!;

    /// <summary>The keys of what it is for, and of what asks the child to touch it.</summary>
    public string meaning = "", task = "";
    public Sayings more = null!;
}

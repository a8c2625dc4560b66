namespace Tovana.Contents.Math.MO427;

/// <summary>A carrot in the ground, with a number before it.</summary>
public sealed class MO427_TouchUI : ClickableObject
{
    /// <summary>Whether its number is that of both dice.</summary>
    public bool AnswerCheck;

    public Node NumberImage = null!;
    public Node CarrotObject = null!;
}

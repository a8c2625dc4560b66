namespace Tovana.Contents.Math.MS411;

/// <summary>A shape on the board on which the card can be laid.</summary>
public sealed class MS411_Slot : DropPlace
{
    public bool isAnswer;

    /// <summary>The key of what is said when it isn't the right one.</summary>
    public string reason = "";
}

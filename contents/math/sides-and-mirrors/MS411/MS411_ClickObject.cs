namespace Tovana.Contents.Math.MS411;

/// <summary>A card on the board that can be tapped.</summary>
public sealed class MS411_ClickObject : Component
{
    public bool isCorrect;

    /// <summary>Whether the child has found it.</summary>
    public bool isFinish;

    /// <summary>Seen as soon as it is found.</summary>
    public Node obj = null!;

    /// <summary>The key of what is said when it isn't a right one.</summary>
    public string reason = "";
}

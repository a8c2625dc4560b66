namespace Tovana.Contents.Math.SolidShapes;

/// <summary>What all lectures know of paper that is folded.</summary>
internal static class Folding
{
    /// <summary>Whoever wants to fold the paper with a finger only turns it, and hears the task again.</summary>
    public static void AsksToFold(this StageBase stage, TurningSolid paper) => paper.Rested += () =>
    {
        if (paper.Look.Open > 0 && stage.Interact is { CanInteract: true })
            stage.AskAgain();
    };
}

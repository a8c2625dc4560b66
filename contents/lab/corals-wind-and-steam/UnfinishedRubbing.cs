namespace Tovana.Contents.Exp;

/// <summary>Whoever stops rubbing too soon is asked to go on.</summary>
internal static class UnfinishedRubbing
{
    private const float RestSeconds = 2;

    /// <param name="ask">Says what is still to be done, and may show it.</param>
    public static void AsksToGoOn(this Rubbing rubbing, StageBase stage, NoReactionGuide.GuideDelegate ask) => rubbing.Node.Get<PlavoDragEventObject>()!.OnEndDragEvent += (_, _) =>
    {
        if (rubbing is { Progress: > 0, IsFinished: false } && stage.Interact is { CanInteract: true })
            stage.ShowStep(async token =>
            {
                await Wait.Seconds(RestSeconds, token);
                await ask(token);
            });
    };
}

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>For stages that go on for as long as the child likes.</summary>
public static class TickStages
{
    /// <summary>
    /// From now on the child may say itself that it is done. Ends when it has pushed the button with the tick, and closes its turn; whoever has pushed
    /// it while something still goes on needn't do it again.
    /// </summary>
    /// <param name="reminder">The key of what is said about the tick now and then.</param>
    public static async Task UntilDone(this StageBase stage, string reminder, CancellationToken token)
    {
        var entry = stage.Node.FindAbove<TickEntry>()!;
        var isDone = false;
        entry.OfferEnd(() => isDone = true);
        var guide = PlavoCheckGuide.Create(stage.Node, () => SoundLoader.PlayFromKey(reminder));
        await Wait.Until(() => isDone && stage.Interact is { CanInteract: true }, token);
        guide.StopGuide();
        entry.TakeBack();
        stage.CloseTurn();
    }
}

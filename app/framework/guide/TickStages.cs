namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>For stages that go on for as long as the child likes.</summary>
public static class TickStages
{
    private const float RestSeconds = 6;

    /// <summary>
    /// From now on the child may say itself that it is done. Ends when it has pushed the button with the tick, and closes its turn; whoever has pushed
    /// it while something still goes on needn't do it again.
    /// </summary>
    /// <param name="reminder">The key of what is said about the tick: at the child's first rest with it, and then now and then.</param>
    /// <param name="stop">Ends what still goes on when the child pushes the button, where that can be cut short.</param>
    public static async Task UntilDone(this StageBase stage, string reminder, CancellationToken token, Action? stop = null)
    {
        var entry = stage.Node.FindAbove<TickEntry>()!;
        var isDone = false;
        entry.OfferEnd(() =>
        {
            isDone = true;
            stop?.Invoke();
        });
        stage.EndReminder = reminder;
        var guide = PlavoCheckGuide.Create(stage, reminder);
        Introduce(stage, reminder, () => isDone, token).Forget();
        await Wait.Until(() => isDone && stage.Interact is { CanInteract: true }, token);
        guide.StopGuide();
        entry.TakeBack();
        stage.EndReminder = "";
        stage.CloseTurn();
    }

    /// <summary>Says what the new button is for, when the child has played, and rests: nobody is asked whether it is done before it has begun. Whoever has pushed it knows.</summary>
    private static async Task Introduce(StageBase stage, string reminder, Func<bool> isDone, CancellationToken token)
    {
        var (gate, hasBegun) = (stage.Interact!, false);
        for (var (rest, uses) = (0f, gate.Uses); rest < RestSeconds; await Wait.NextFrame(token))
        {
            var isBusy = gate is not { CanInteractAndNotInteracting: true } || gate.Uses != uses || SoundManager.Instance.IsPlayingNar;
            (hasBegun, uses) = (hasBegun || gate.Uses != uses, gate.Uses);
            rest = isBusy || !hasBegun ? 0 : rest + stage.Game.Clock.Step;
        }
        if (isDone())
            return;
        SoundLoader.PlayFromKey(reminder);
        // Else whoever waits would hear the same at once.
        stage.NoReactionGuide?.StartDelayGuide();
    }
}

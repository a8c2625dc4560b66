namespace Tovana.Modules.Islands;

/// <summary>Each push of a button is one hop, until the goal is reached. Nothing can be wrong.</summary>
public abstract class ButtonHopStage : HoppingStage, IKnowsNextMoves
{
    public PushButton button = null!;

    private int? _goal;

    /// <summary>The number of the island on which it ends.</summary>
    protected abstract int Goal { get; }

    /// <summary>The key of what the child shall do; said again when it hesitates.</summary>
    protected abstract string TaskKey { get; }

    /// <summary>The key of the button's sound.</summary>
    protected abstract string PushSound { get; }

    /// <summary>Whether whoever holds the button hops on.</summary>
    protected virtual bool HopsOnWhileHeld => false;

    /// <summary>Whether the button sinks and is heard during a hop, too, though nothing comes of it.</summary>
    protected virtual bool SinksInHops => true;

    /// <summary>What is said at the next landing.</summary>
    protected abstract int NextWord { get; }

    protected bool IsHopping { get; private set; }

    /// <summary>Whether the hero has come to where the child brings it just now.</summary>
    protected bool IsThere => AreaNumber == _goal;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _goal is not null && !IsHopping && Interact is { CanInteract: true } ? [new Move.Tap(button.Node)] : [];

    protected override async Task Run()
    {
        await Introduce();
        await HopTo(Goal, TaskKey);
        await Celebrate();
        CompleteStage();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        button.Node.IsSwitchedOn = false;
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        hero.Figure.State.PlayOnce("curious");
        button.Node.Pulse(1.1f, 1, 2);
        await base.OnNoReactionGuideStart(token);
    }

    /// <summary>What happens before the task is said.</summary>
    protected abstract Task Introduce();

    /// <summary>The goal is reached; ends before the stage does.</summary>
    protected abstract Task Celebrate();

    /// <summary>Says the task. The child can push the button from its first word on.</summary>
    protected virtual void Give(string task) => GiveTask(task);

    /// <summary>Gives the button to the child, until it has brought the hero to a number.</summary>
    /// <param name="task">The key of what it shall do.</param>
    protected async Task HopTo(int goal, string task)
    {
        _goal = goal;
        button.Pushed += OnPushed;
        button.Node.IsSwitchedOn = true;
        button.Node.Pulse(1.1f, 1, 2);
        Give(task);
        await Wait.Until(() => IsThere && !IsHopping, Visit);
        Hit();
        _goal = null;
        button.Pushed -= OnPushed;
        button.Node.IsSwitchedOn = false;
    }

    private void OnPushed() => Push().Forget();

    private async Task Push()
    {
        SoundLoader.PlaySfxFromKey(PushSound);
        if (IsHopping)
            return;
        IsHopping = true;
        // Whoever pushes it needs neither the task any more nor the last number.
        SoundLoader.StopNarration();
        do
        {
            // Whoever holds the button is busy all the time.
            Interact!.ClickInteraction();
            if (!SinksInHops || islands.NumberOf(Line.At + Stride) == _goal)
                Interact.CanInteract = false;
            await Hop(NextWord);
        }
        while (!IsThere && HopsOnWhileHeld && button.IsHeld);
        IsHopping = false;
        if (!SinksInHops && !IsThere)
            Interact.CanInteract = true;
    }
}

namespace Tovana.Contents.Coding.C1265;

/// <summary>The game of a job. It goes on for as long as the child likes: the tick ends it at any time. After the first round the child hears of that.</summary>
public abstract class C1265_Game : C1265_Phase
{
    /// <summary>Whether the first round is over.</summary>
    protected bool HasPlayed { get; private set; }

    /// <summary>Beside a number that is written the tick isn't there, and the answer comes next.</summary>
    public override IEnumerable<Move> NextMoves() =>
        HasPlayed && CommonUIManager.Instance.ShownButtons.Contains(CommonUIButtonType.ConfirmButton) ? [new Move.Confirm()] : base.NextMoves();

    /// <summary>Once the hand shows a child who waits how the game ends, the words say it, too.</summary>
    public override string? FindReminder(int hints) => hints > 1 && NextMoves().FirstOrDefault() is Move.Confirm ? C1265_SoundKey.TickTaskAgain : null;

    protected override async Task Run()
    {
        HasPlayed = false;
        Stage.main.TakeBack();
        if (!await FindChild())
        {
            await Say(C1265_SoundKey.NoCamera);
            GoTo(C1265_MainStage.EPhaseType.Phase4);
            return;
        }
        if (!ExplainsFirst)
            Stage.main.OfferEnd(() => End().Forget());
        await Introduce();
        if (ExplainsFirst)
            Stage.main.OfferEnd(() => End().Forget());
        while (true)
        {
            await Play();
            if (HasPlayed)
                continue;
            HasPlayed = true;
            await Say(c1265Share.SelectedJobData.Games == 0 ? C1265_SoundKey.TickTask : C1265_SoundKey.TickTaskAgain);
        }
    }

    /// <summary>Whether the game can be ended only when it was explained.</summary>
    protected virtual bool ExplainsFirst => false;

    /// <summary>False when the game needs a camera, and there is none.</summary>
    protected virtual Task<bool> FindChild() => Task.FromResult(true);

    /// <summary>What comes before the first round.</summary>
    protected abstract Task Introduce();

    /// <summary>One round, with the child's turns in it.</summary>
    protected abstract Task Play();

    /// <summary>What still comes when the child has had enough.</summary>
    protected virtual Task SayGoodbye() => Task.CompletedTask;

    private async Task End()
    {
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.c0262_01_waterpop);
        Stage.main.TakeBack();
        Stop();
        BreakOff();
        await SayGoodbye();
        c1265Share.SelectedJobData.Finish();
        GoTo(C1265_MainStage.EPhaseType.Phase4);
    }
}

namespace Tovana.Contents.Exp.E1561;

/// <summary>Two dry frogs sit in the sun. The child touches them, and each gets a spray of water, until both are green again.</summary>
public sealed class E1561Game : StageBase, IKnowsNextMoves, IShowsOnCard
{
    private const float JoySeconds = 2.5f, BreathSeconds = 0.2f, FirstSeconds = 1, BetweenSeconds = 0.5f, SecondsToGoOn = 2.5f;

    private static readonly string[] s_beside = [E1561_SoundKey.Bimo7, E1561_SoundKey.Bimo8];

    public IReadOnlyList<E1561Character> frogs = [];
    public SkeletonRenderer bimo = null!, dozo = null!;
    public ParticleSystem clearEffect = null!;

    /// <summary>All that is no frog.</summary>
    public Node bg = null!;

    private int _bgTouch;

    Node IShowsOnCard.OnCard => frogs[0].Node;

    bool IShowsOnCard.IsWorthShowing => frogs[0].IsWell;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is { CanInteractAndNotInteracting: true } ? frogs.Where(static frog => !frog.IsWell).Take(1).Select(static frog => new Move.Tap(frog.Node)) : [];

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1561_SoundKey.BGM001);
        foreach (var frog in frogs)
            WhenTapped(frog.Node, () => Spray(frog).Forget());
        WhenTapped(bg, TouchBeside);
        await Pause(FirstSeconds);
        await Say(E1561_SoundKey.Bimo5);
        await Pause(BetweenSeconds);
        dozo.State.PlayOnce("talk");
        BeginTask(E1561_SoundKey.Dozo2);
        OpenTurn(E1561_SoundKey.Bimo6);
        ShowHow(alsoWhich: true);
        await Wait.Until(() => frogs.All(static frog => frog.IsWell) && Interact!.CanInteract, Visit);
        CloseTurn();
        await Celebrate();
        CompleteStage();
    }

    /// <summary>Each frog is a good one to touch; the hand shows one that is still dry.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        await ShowNextMove(token);
    }

    private async Task Spray(E1561Character frog)
    {
        if (frog.IsWell)
        {
            // It needs no more, and one hears who does.
            frog.Frog.State.PlayOnce("jump");
            SoundLoader.PlayFromKeyIfNotSaying(frog.Line);
            return;
        }
        CloseTurn();
        // Who thinks that one spray was enough soon hears to go on.
        NoReactionGuide?.SetFirstDelayDuration(SecondsToGoOn);
        await frog.Spray(Visit);
        if (frog.IsWell)
            Hit();
        ReopenTurn();
        if (frog.Line.Length == 0 || frogs.All(static frog => frog.IsWell))
            return;
        SoundLoader.StopNarration();
        SoundLoader.PlayFromKey(frog.Line);
    }

    /// <summary>Every second time one hears where the water is needed.</summary>
    private void TouchBeside()
    {
        if (SoundManager.Instance.IsPlayingNar || ++_bgTouch % 2 != 0)
            return;
        bimo.State.PlayOnce("wrong");
        SoundLoader.PlayFromKey(Game.Random.Pick(s_beside));
    }

    private async Task Celebrate()
    {
        await Pause(FirstSeconds);
        foreach (var figure in frogs.Select(static frog => frog.Frog).Append(bimo).Append(dozo))
            figure.State.Set(0, "dance", loop: true);
        SoundLoader.PlaySfxFromKey(E1561_SoundKey.GameClear);
        clearEffect.PlayOnce();
        await Pause(JoySeconds);
        foreach (var line in new[] { E1561_SoundKey.Frog1, E1561_SoundKey.GranMa1, E1561_SoundKey.Bimo12 })
        {
            await Say(line);
            await Pause(BreathSeconds);
        }
        await Pause(FirstSeconds);
    }
}

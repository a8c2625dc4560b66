namespace Tovana.Contents.Math.MS405.Scripts;

/// <summary>The child touches everyday things, and each turns into its solid. Nothing is wrong.</summary>
public sealed class MS405_ButtonStage : AskingStage, IKnowsNextMoves
{
    private const float Swelling = 1.15f;

    public MS405_Button[] buttons = [];

    public SkeletonRenderer bimo = null!;
    public ParticleSystem clear = null!;

    protected override IEnumerable<Node> Choices => buttons.Where(static button => !button.IsCorrected).Select(static button => button.Node);

    protected override bool IsAllRight => true;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact!.CanInteract ? Choices.Select(static button => new Move.Tap(button)) : [];

    /// <summary>The hand touches one thing, and all that are left swell.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        await Task.WhenAll(new ScaleGuide([.. Choices], Swelling).Start(token), Hint(token));
    }

    protected override async Task Run()
    {
        foreach (var button in buttons)
            WhenTapped(button.Node, () => Touch(button).Forget());
        task = MS405_SoundKey.kr_ms405_na3_01;
        GiveTask(task);
        await Pause(2);
        if (Misses == 0 && Choices.Count() == buttons.Length)
            buttons[0].Node.Pulse(Swelling, 1, 2);
    }

    private async Task Touch(MS405_Button button)
    {
        Interact!.ClickInteraction();
        if (button.IsCorrected)
        {
            SoundLoader.PlaySfxFromKey(MS405_SoundKey.c0162_04_boing);
            button.Node.SayNo();
            // That is no mistake, but whoever does it again and again needs help.
            shareData!.MindSet!.Fail();
            if (Modules.MindSet.MindSet.NeedsHelp(Misses))
                Choices.First().Pulse(Swelling, 1, 2);
            return;
        }
        var isFirst = !Array.Exists(buttons, other => other.IsCorrected && other.type == button.type);
        CloseTurn();
        Hit();
        if (Choices.Count() == 1)
            SoundLoader.PlaySfxFromKey(MS405_SoundKey.mn607_07_marimba_02);
        SoundLoader.PlaySfxFromKey(MS405_SoundKey.mn416_touch_1);
        button.Turn();
        var found = MS405_SoundKey.Found(button.type, isFirst);
        if (Choices.Any())
        {
            await GoOn(() => Say(found));
            return;
        }
        await Say(found);
        clear.PlayOnce();
        bimo.State.PlayOnce("clear");
        await Say(MS405_SoundKey.AllFound);
        await Pause(1);
        CompleteStage();
    }
}

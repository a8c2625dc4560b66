namespace Tovana.Contents.Logic.LR613;

/// <summary>Blocks burst out of a box. The child finds the picture of what they make, and they build themselves up.</summary>
public sealed class LR613_Stage : VaskStageBase<ShareData>, IShowsOnCard
{
    private const float HopsEvery = 2.5f, BurstHeight = 240, BurstSeconds = 0.6f, FlightSeconds = 0.8f, Aside = 90, GladSeconds = 2, GreetSeconds = 1, LookSeconds = 0.9f, SparkSeconds = 1;
    private const int StagesToLearn = 2;

    private static readonly string[] s_idle = [LR613_SoundKey.thinking];

    public SkeletonRenderer hero = null!;
    public LR613_Box box = null!;

    /// <summary>What is in the box, and where each block belongs.</summary>
    public Node[] blocks = [];
    public Vector3[] correctPos = [];

    /// <summary>What the building only gets when it stands; often nothing.</summary>
    public Node? finish;

    public string appear = "", told = "", fail = "", correct = "";

    private ParticleSystem _explosion = null!, _right = null!, _paper = null!;
    private bool _asksForTouch, _isComing;

    protected override bool KeepsMistakes => false;

    Node IShowsOnCard.OnCard => blocks[0];

    protected override void OnCreate()
    {
        base.OnCreate();
        (_explosion, _right, _paper) = (Node.Effect(Particles.Puff), Node.Effect(Particles.Stars), Node.Effect(Particles.Confetti));
        foreach (var hidden in blocks.Append(box.Node))
            hidden.IsSwitchedOn = false;
        // They build by themselves, but who would leave blocks alone?
        foreach (var block in blocks)
            OnlyShown.Add(block, LR613_SoundKey.blocks);
        if (IsFirstStage)
            WhenTapped(box.Node, () => _asksForTouch = false);
        else
            WhenTouched(box.Node, _ => _isComing = false);
    }

    /// <summary>So long the friend shakes its head.</summary>
    protected override float SecondsAfterMistake => 1.2f;

    protected override async Task Appear()
    {
        hero.State.PlayOnce("greeting");
        await Pause(GreetSeconds);
        SoundLoader.PlaySfxFromKey(LR613_SoundKey.moveBox);
        var said = Say(appear);
        var coming = box.Come(Index);
        // Whoever can't wait opens it while the friend still speaks.
        if (IsFirstStage)
        {
            await coming;
            await WaitForTouch();
        }
        else
        {
            await OpenItself(Task.WhenAll(coming, said));
        }
        await Burst();
        if (Index < StagesToLearn)
        {
            await Pause(LookSeconds);
            await Explain(told, blocks);
            GiveTask(LR613_SoundKey.narr1);
        }
        else
        {
            // By now everybody knows what comes, and needn't wait for it.
            BeginTask(told, blocks);
            await Pause(LookSeconds);
            OpenTurn(told);
        }
        await ShowChoices(LR613_SoundKey.quizAppear);
        Sigh(hero, s_idle).Forget();
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR613_SoundKey.touchWrong);
        SoundLoader.PlaySfxFromKey(LR613_SoundKey.wrong);
        choice.SayNo();
        hero.State.PlayOnce("wrong");
        await Explain(fail, blocks);
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR613_SoundKey.touchCorrect);
        _right.PlayOnce(choice.Position);
        choice.Pulse();
        await Pause(SparkSeconds);
        HideOthers(choice);
        hero.State.Set(0, "walk", loop: true);
        hero.Node.MoveBy(new(Aside, 0), FlightSeconds);
        SoundLoader.PlaySfxFromKey(LR613_SoundKey.matchBlock);
        // All together, or the upper ones would wait in the air.
        foreach (var (block, place) in blocks.Zip(correctPos))
            block.MoveTo(place, FlightSeconds);
        await Pause(FlightSeconds);
        finish?.PopUp();
        hero.State.Set(0, "correct", loop: true);
        SoundLoader.PlaySfxFromKey(LR613_SoundKey.stageClear);
        if (!IsLastStage)
            _paper.PlayOnce();
        await Say(correct);
        if (!IsLastStage)
            await Pause(GladSeconds);
    }

    protected override IEnumerable<Move> NextMoves() => _asksForTouch ? [new Move.Tap(box.Node)] : base.NextMoves();

    protected override Task RepeatTask(CancellationToken token) => Remind(LR613_SoundKey.narr1, token);

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (!_asksForTouch)
        {
            await base.OnNoReactionGuideStart(token);
            return;
        }
        await Remind(LR613_SoundKey.narr2, token);
        await Hint(token);
    }

    /// <summary>The first box stays closed until the child touches it.</summary>
    private async Task WaitForTouch()
    {
        _asksForTouch = true;
        // There is nothing to think about: it is called again soon.
        NoReactionGuide?.SetInterval(HopsEvery);
        AskWhenTold(LR613_SoundKey.narr2);
        while (_asksForTouch)
        {
            SoundLoader.PlaySfxFromKey(LR613_SoundKey.moveBox);
            box.Hop();
            for (var waited = 0f; _asksForTouch && waited < HopsEvery; waited += Game.Clock.Step)
                await Wait.NextFrame(Visit);
        }
        CloseTurn();
        NoReactionGuide?.SetInterval(noReactionGuideInterval);
    }

    /// <summary>The later ones open by themselves, or as soon as the child touches them.</summary>
    private async Task OpenItself(Task arrival)
    {
        for (_isComing = true; _isComing && !arrival.IsCompleted;)
            await Wait.NextFrame(Visit);
        if (!_isComing)
            SoundManager.Instance.StopNar();
        _isComing = false;
    }

    private async Task Burst()
    {
        SoundLoader.PlaySfxFromKey(LR613_SoundKey.boom);
        _explosion.PlayOnce(box.Node.Position);
        box.Node.IsSwitchedOn = false;
        foreach (var block in blocks)
        {
            var place = block.Position;
            block.IsSwitchedOn = true;
            block.Position = box.Node.Position;
            block.JumpTo(place, BurstHeight, BurstSeconds);
        }
        hero.State.PlayOnce("surprise");
        await Pause(BurstSeconds);
    }
}

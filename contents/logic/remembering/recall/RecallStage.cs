namespace Tovana.Contents.Logic.Remembering;

/// <summary>
/// Something is shown and goes, and the child recalls it among some choices. After every second mistake it is shown again. A lecture tells how it
/// is shown, and what comes after an answer.
/// </summary>
public abstract class RecallStage : KrunetChoiceStage<BaseClickItem>
{
    private const float PopSeconds = 0.5f, FadeSeconds = 0.3f, SadSeconds = 1;

    private ParticleSystem _stars = null!;

    /// <summary>Whether the last answer came before the question was said to its end: then it is said again by itself.</summary>
    private bool _hasCutIn;

    /// <summary>What the child is asked, as soon as the choices are there.</summary>
    public string question = "";

    /// <summary>What it is asked after a right answer, where the order counts: the question was about the first one.</summary>
    public string next = "";

    /// <summary>Whether several answers may be given in any order; else in the order of the list.</summary>
    public bool isInAnyOrder;

    /// <summary>Whether the choices change places each time.</summary>
    public bool useShuffle = true;

    /// <summary>How large the stars of praise are: smaller where the camera is near.</summary>
    public float praiseSize = 1;

    /// <summary>What is said when a choice is wrong, by its <see cref="IAnswer.index"/>.</summary>
    public Dictionary<int, string> replies = [];

    /// <summary>What is asked after that, to whoever doesn't see everything once more; where the order counts, the other one is for whoever has to begin again.</summary>
    public string askAgain = "", startAgain = "";

    /// <summary>What a choice that was wrong looks like for a moment, by its <see cref="IAnswer.index"/>; none where it only shakes.</summary>
    public Func<int, Picture>? sadLook;

    protected abstract RecallSounds Sounds { get; }

    /// <summary>Whether <see cref="Wrong"/> changes nothing, so that the child can choose again while the reason is still said.</summary>
    protected virtual bool IsOnlyTold => false;

    /// <summary>So long nothing can be touched after a right answer that isn't the last.</summary>
    protected virtual float SecondsAfterRight => 0;

    /// <summary>How long the question has begun when the choices come. Without it, they come first.</summary>
    protected virtual float? OfferAfter => null;

    /// <summary>What has to be remembered comes, and is gone at the end.</summary>
    /// <param name="isAgain">Whether the child has seen it already, and needs no welcome.</param>
    protected abstract Task Show(bool isAgain);

    /// <summary>All is recalled: what happens until the next stage.</summary>
    protected abstract Task Clear(BaseClickItem choice);

    /// <summary>Answers a right choice after which others are missing. The child can take the next one at once, which cuts it off.</summary>
    protected virtual Task Right(BaseClickItem choice) => Task.CompletedTask;

    /// <summary>Answers a wrong choice; ends when the child may choose again, or sees everything again.</summary>
    protected virtual Task Wrong(BaseClickItem choice) => Say(replies.GetValueOrDefault(choice.index, ""));

    /// <summary>The choices come.</summary>
    protected virtual async Task Offer()
    {
        if (useShuffle)
            ChoiceIconItemRandomSet();
        SoundPlay(Sounds.Choice);
        ChiceIconActiveOn(PopSeconds, delay: 0);
        await Pause(PopSeconds);
    }

    /// <summary>The choices go.</summary>
    protected virtual Task Withdraw()
    {
        QuizItemObjAllActive(false, FadeSeconds);
        return Pause(FadeSeconds);
    }

    protected override void Init()
    {
        base.Init();
        _stars = Node.Effect(Particles.Stars);
        _stars.Node.LocalScale = new(praiseSize);
    }

    protected override Task Run() => Ask(isAgain: false);

    protected override void QuizItemClickOn(PointerEvent pointer, BaseClickItem item)
    {
        if (!Interact!.CanInteract)
            return;
        // Whichever of them is found first was the one that was asked for.
        if (isInAnyOrder && answerIndexList.IndexOf(item.index, answerCnt) is var found and >= 0)
            (answerIndexList[answerCnt], answerIndexList[found]) = (answerIndexList[found], answerIndexList[answerCnt]);
        _hasCutIn = SoundLoader.IsSaying(question);
        base.QuizItemClickOn(pointer, item);
    }

    /// <summary>In any order, all that is still to be found is right.</summary>
    protected override IEnumerable<Move> NextMoves() => !isInAnyOrder ? base.NextMoves() : quizItemObjList
        .Where(item => answerIndexList.IndexOf(item.index, answerCnt) >= 0 && item.Node.IsActive && item.IsOpenFor(PointerTargetKind.Tap))
        .Select(static item => new Move.Tap(item.Node));

    protected sealed override async Task SuccessOnCoroution()
    {
        var choice = currentClickItem!;
        var isLast = StageClearCheck();
        SoundPlay(isLast ? Sounds.Last ?? Sounds.Right : Sounds.Right);
        _stars.PlayOnce(choice.Node.Position);
        if (isLast)
        {
            if (isInAnyOrder)
                PraiseAll(choice);
            await Clear(choice);
            StageClear();
            return;
        }
        Hit();
        choice.StrokeActiveOn(true);
        choice.RacastOn(!isInAnyOrder || !IsFound(choice));
        await GoOn(() => Right(choice), SecondsAfterRight);
    }

    protected sealed override async Task FailOnCoroution()
    {
        await base.FailOnCoroution();
        var hasBegun = answerCnt > 0;
        SoundPlay(Sounds.Wrong);
        var found = answerCnt;
        var showsAgain = FailRestartCheck();
        // Until everything is shown again, all is about this answer.
        answerCnt = found;
        if (IsOnlyTold && !showsAgain)
        {
            await Reply(async () =>
            {
                await Answer();
                await AskAgain();
            });
            return;
        }
        await Answer();
        if (showsAgain)
        {
            // The reason may last longer than all else.
            await SoundLoader.Quiet(Visit);
            await Withdraw();
            await Ask(isAgain: true);
        }
        else
        {
            await GoOn(AskAgain);
        }

        Task Answer() => Task.WhenAll(LookSad(currentClickItem!), Wrong(currentClickItem!));

        async Task AskAgain()
        {
            if (_hasCutIn)
                return;
            await SoundLoader.Quiet(Visit);
            await Say(hasBegun && startAgain.Length > 0 ? startAgain : askAgain);
        }
    }

    /// <summary>Whoever sees all again has to find all again.</summary>
    protected override bool IsBegun => answerCnt > 0;

    /// <summary>What was said last may have been about an answer.</summary>
    protected override Task RepeatTask(CancellationToken token) => Remind(answerCnt > 0 && next.Length > 0 ? next : question, token);

    /// <summary>What was found has to be found anew.</summary>
    protected void StartOver()
    {
        answerCnt = 0;
        foreach (var choice in quizItemObjList)
        {
            choice.StrokeActiveOn(false, 0);
            choice.RacastOn(true);
        }
    }

    /// <summary>Whether it was right, and isn't asked for again.</summary>
    private bool IsFound(BaseClickItem choice) => answerIndexList.IndexOf(choice.index, 0, answerCnt) >= 0 && answerIndexList.IndexOf(choice.index, answerCnt) < 0;

    /// <summary>All that was found before is part of it.</summary>
    private void PraiseAll(BaseClickItem last)
    {
        last.Node.Pulse();
        foreach (var found in quizItemObjList.Where(item => item != last && answerIndexList.Contains(item.index)))
        {
            var stars = Node.Effect(Particles.Stars);
            stars.Node.LocalScale = new(praiseSize);
            stars.PlayOnce(found.Node.Position);
            found.Node.Pulse();
            found.StrokeActiveOn(false);
        }
    }

    private async Task LookSad(BaseClickItem choice)
    {
        if (sadLook is null)
            return;
        var picture = choice.Node.Get<SpriteRenderer>()!;
        var calm = picture.Sprite!;
        picture.Sprite = new Sprite(sadLook(choice.index)) { PixelsPerUnit = calm.PixelsPerUnit };
        try
        {
            await Pause(SadSeconds);
        }
        finally
        {
            picture.Sprite = calm;
        }
    }

    private async Task Ask(bool isAgain)
    {
        StartOver();
        await Show(isAgain);
        if (OfferAfter is { } seconds)
        {
            BeginTask(question);
            await Pause(seconds);
            await Offer();
            OpenTurn(question);
            return;
        }
        await Offer();
        GiveTask(question);
    }
}

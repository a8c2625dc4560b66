namespace Tovana.Contents.Math.Jumps;

/// <summary>
/// Somebody jumps along a row of numbers, always over the same distance. The child taps the next stone, or carries the friend there; in the
/// end it finds the number that belongs on it.
/// </summary>
public abstract class JumpStage : StageBase, IKnowsNextMoves
{
    protected const float JumpSeconds = 0.7f, JumpHeight = 150, TravelSeconds = 0.7f;
    private const float HeldHeight = 190, SettleSeconds = 0.3f, ThinkSeconds = 3;

    /// <summary>All stones of the row, beginning with the one on which the way starts.</summary>
    public JumpPoint[] allButton = [];

    /// <summary>How far each jump is.</summary>
    public int step;

    public SkeletonRenderer character = null!;

    /// <summary>The friend, as something that can be carried.</summary>
    public LoosePiece piece = null!;

    public SkeletonRenderer giftBox = null!;
    public HopLine jumpLine = null!;
    public JumpLines lines = null!;

    /// <summary>The cards to choose from, where the numbers have to be found.</summary>
    public NumberChoice? cards;

    /// <summary>What flies out of the box and onto the friend's head, or into its hand.</summary>
    public SpriteRenderer? clearObject;
    public bool isHeld;

    public ParticleSystem clearParticle = null!;

    private int _currentNum;

    /// <summary>Whether a stone is wrong, too, on which the friend lands sooner or later; else it only shakes.</summary>
    protected virtual bool JudgesLandings => false;

    protected override bool CountsSlips => true;

    /// <summary>Whether each right stone sparkles, and the friend is glad on the last one.</summary>
    protected virtual bool IsFestive => false;

    /// <summary>The key of what rings out when the present is open.</summary>
    protected virtual string Tune => "";

    protected Camera Camera => Game.Screen.MainCamera!;

    private bool IsAtStart => Vector3.Distance(character.Node.Position, Here.Landing) < 1;

    /// <summary>From here the friend and the next stone are as far from the middle of the view.</summary>
    private float AheadX => (Here.Node.Position.X + Next!.Node.Position.X) / 2;

    private JumpPoint Here => allButton[_currentNum * step];

    private JumpPoint? Next => (_currentNum + 1) * step < allButton.Length ? allButton[(_currentNum + 1) * step] : null;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } && cards is null && Next is { } next ? [new Move.Tap(next.Node)] : [];

    public override void ActivateStage()
    {
        base.ActivateStage();
        // In a place of its own it begins with the first jump in view; else the view travels there from the last stage.
        if (IsAtStart)
            Camera.Node.Position = Camera.Node.Position with { X = AheadX };
    }

    public override void DeactivateStage()
    {
        piece.Dropped -= Judge;
        base.DeactivateStage();
    }

    protected override async Task Run()
    {
        piece.Dropped += Judge;
        piece.Enabled = cards is null;
        cards?.Answered += (card, isRight) => Answer(Next!, isRight, card);
        foreach (var (i, point) in allButton.Index())
        {
            point.place.Takes = carried => point == Next && (cards is null ? carried == piece : cards.IsRight(carried));
            if (cards is null)
                WhenTapped(point.Node, () => Touch(point, isLanding: i % step == 0));
            else
                // Whoever has seen how it goes may touch the stone itself.
                WhenTapped(point.Node, () => Answer(point, isRight: true, null)).ClickPredicate += (_, _) => _currentNum > 0 && point == Next;
        }
        if (cards is not null)
        {
            // Only the stone that is asked for takes a card.
            foreach (var point in allButton)
                point.place.Room = 0;
            foreach (var point in allButton.Skip(1))
                point.Hide();
        }
        // It comes from where the last stage ended.
        if (!IsAtStart)
        {
            LookAhead();
            await JumpTo(Here.Landing);
        }
        piece.KeepHome();
        jumpLine.StandAt(0);
        character.State.PlayOnce("greeting");
        await Pause(character.Call(Cry.Hello));
        // Only in the first row one has to hear how far the jumps are.
        var (before, last) = IsFirstStage ? (lines.Opening, "") : (lines.Opening[..^1], lines.Opening[^1]);
        foreach (var line in before)
            await Say(line);
        AskNext();
        TellAndAsk(last, lines.Task);
        if (cards is null)
            ShowStep(ShowTap);
    }

    protected override void OnCreate() => clearObject?.Node.IsSwitchedOn = false;

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        character.State.PlayOnce("curious");
        await Wait.Seconds(character.Call(Cry.Wonder), token);
        await Remind(lines.Task, token);
        await (cards is null ? ShowTap(token) : Hint(token));
    }

    /// <summary>The way is done: the friend gets its prize.</summary>
    protected virtual async Task Finish()
    {
        Go(giftBox.Node.Position.X - 150, TravelSeconds);
        await JumpTo(giftBox.Node.Position - new Vector3(290, 0, 0));
        giftBox.State.Set(0, "open");
        SoundLoader.PlaySfxFromKey(JumpSounds.Open);
        clearParticle.PlayOnce(giftBox.Node.Position + new Vector3(0, 250, 0));
        await Pause(0.6f);
        if (clearObject is { } prize)
            await Receive(prize);
        character.State.Set(0, "clear", loop: true);
        await Say(lines.Prize);
        character.Call(Cry.Joy);
        await Task.WhenAll(Say(Tune), Pause(2));
    }

    protected void Go(float x, float seconds) => Camera.Node.MoveXTo(x, seconds).Ease(Ease.InOutQuad);

    protected async Task JumpTo(Vector3 place)
    {
        character.State.PlayOnce("jump");
        SoundLoader.PlaySfxFromKey(JumpSounds.Jump);
        await character.Node.JumpTo(place, JumpHeight, JumpSeconds).Finished(Visit);
    }

    private async Task Receive(SpriteRenderer prize)
    {
        prize.Node.IsSwitchedOn = true;
        prize.Node.Position = giftBox.Node.Position + new Vector3(0, 150, 0);
        await prize.Node.JumpTo(character.Node.Position + new Vector3(0, character.LocalBounds.Height * 0.9f, 0), 220, JumpSeconds).Finished(Visit);
        prize.Node.IsSwitchedOn = false;
        if (isHeld)
            character.Hold(prize.Sprite!.Picture, HeldHeight);
        else
            character.Skeleton.SetAttachment("hat", prize.Sprite!.Picture!.Name);
    }

    private Task ShowTap(CancellationToken token) =>
        Next is { } next && HandGuideUtils.Click(shareData?.HandGuide, next.Landing) is { } hand ? hand.SequenceToUniTask(token) : Task.CompletedTask;

    private void Touch(JumpPoint point, bool isLanding)
    {
        if (point != Next && isLanding && !JudgesLandings)
            point.Shake();
        else
            Answer(point, point == Next, null);
    }

    private void Judge(Drop drop) => Answer(drop.Place?.Node.Get<JumpPoint>(), drop.IsRight, piece);

    private void Answer(JumpPoint? point, bool isRight, LoosePiece? carried)
    {
        if (isRight)
        {
            Jump(carried == piece).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(JumpSounds.Wrong);
        character.State.PlayOnce("wrong");
        if (cards is null)
            point?.Shake();
        if ((cards is null ? JumpSounds.WhyNot(point?.number - Next!.number) : cards.WhyNot(carried!)) is { } reason)
            MissAndReply(reason).Forget();
        else if (Miss())
            (cards is null ? OnNoReactionGuideStart(Visit) : ShowNextMove(Visit)).Forget();
    }

    private async Task Jump(bool isCarried)
    {
        Interact!.CanInteract = false;
        Hit();
        SoundLoader.PlaySfxFromKey(JumpSounds.Right);
        cards?.Hide();
        _currentNum++;
        if (IsFestive || cards is not null)
            Burst(Here.Node);
        if (Next is not null)
            LookAhead();
        if (isCarried)
        {
            await Pause(SettleSeconds);
            piece.MoveOn();
            jumpLine.Arrive(_currentNum);
        }
        else
        {
            character.State.PlayOnce("jump");
            SoundLoader.PlaySfxFromKey(JumpSounds.Jump);
            await jumpLine.Hop(1);
        }
        piece.KeepHome();
        Here.Reach();
        if (Next is not null)
        {
            AskNext();
            // Whoever knows the way needn't hear the number out.
            await GoOn(async () =>
            {
                await Pause(SpokenNumber.Say(Here.number));
                if (_currentNum == 1 && lines.First is { } first)
                    await Say(first);
                else
                {
                    await Pause(ThinkSeconds);
                    await Say(JumpSounds.JumpOn);
                }
            }, cards is not null ? NumberChoice.AppearSeconds : isCarried ? TravelSeconds - SettleSeconds : 0);
            return;
        }
        if (IsFestive)
            character.State.Set(0, "clear", loop: true);
        await Pause(SpokenNumber.Say(Here.number));
        await Say(lines.Done);
        await Finish();
        CompleteStage();
    }

    private void AskNext()
    {
        if (cards is null)
            return;
        // The numbers between are there to count on.
        foreach (var passed in allButton[((_currentNum * step) + 1)..((_currentNum + 1) * step)])
            passed.Pass();
        Next!.Ask();
        Next.place.Room = 1;
        cards.Ask(Next.number);
    }

    private void LookAhead() => Go(AheadX, TravelSeconds);
}

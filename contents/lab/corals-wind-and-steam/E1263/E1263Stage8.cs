namespace Tovana.Contents.Exp.E1263;

/// <summary>
/// The child writes a song for four turtles. An arrow wanders over the boxes and begins again at the first one, and whoever has a block there plays it.
/// </summary>
public sealed class E1263Stage8 : StageBase, IKnowsNextMoves, IShowsOnCard
{
    private const float BlockDuration = 2, SlideSeconds = 0.5f, Breath = 0.5f, PartySeconds = 4, HandSeconds = 0.5f, SecondsFromHandToHand = 4, Below = 700;
    private const int EnoughBlocks = 2, EnoughTurtles = 2, HandsBeforeTask = 3, SlotsOfAHand = 3;

    public IReadOnlyList<E1263Turtle> turtleList = [];
    public IReadOnlyList<E1263CodingButton> buttonList = [];

    /// <summary>All that the child writes with, and in it the frame in the colour of the chosen turtle, its instrument, and the arrow over the boxes.</summary>
    public Node playBarTrans = null!, playArrowBar = null!, confirmButton = null!;
    public SpriteRenderer topBg = null!, jobIcon = null!;

    /// <summary>What frame and sign look like for each turtle.</summary>
    public IReadOnlyList<(Picture Frame, Picture Icon)> looks = [];
    public ShowLight spotLight = null!;
    public SkeletonRenderer dozo = null!, tiger = null!;
    public ParticleSystem clearEffect = null!;

    private int _selected, _codingStep;
    private bool _isTold, _isClear, _hasAsked;

    public E1263Stage8() => noReactionGuideInterval = SecondsFromHandToHand;

    private E1263Turtle Selected => turtleList[_selected];

    private bool IsReadyToConfirm => turtleList.Count(static turtle => turtle.BlockCount >= EnoughBlocks) >= EnoughTurtles;

    /// <summary>Any song is a good one.</summary>
    protected override bool IsAllRight => true;

    Node IShowsOnCard.OnCard => turtleList[1].Node;

    bool IShowsOnCard.IsWorthShowing => IsReadyToConfirm;

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (Interact is not { CanInteractAndNotInteracting: true })
            return [];
        if (IsReadyToConfirm)
            return [new Move.Tap(confirmButton)];
        if (Selected.BlockCount >= EnoughBlocks)
            return [new Move.Tap(turtleList.First(static turtle => turtle.BlockCount < EnoughBlocks).Node)];
        // Where the arrow is nothing goes in, so the hand leads to where it won't be for a while.
        var slot = Selected.Score.Index().Where(static slot => slot.Index % 2 == 0 && slot.Item is { IsFree: true, LetsGo: true })
            .OrderBy(slot => (slot.Index - _codingStep + E1263Turtle.Slots) % E1263Turtle.Slots <= SlotsOfAHand).First().Item;
        return [new Move.Drag(buttonList[(Selected.BlockCount * 2) + 1].Offered.Node, slot.Node)];
    }

    protected override void OnCreate()
    {
        confirmButton.IsSwitchedOn = false;
        foreach (var (i, turtle) in turtleList.Index())
        {
            WhenTapped(turtle.Node, () => OnTurtleClick(i));
            foreach (var slot in turtle.Score)
            {
                slot.Changed += OnBlockChanged;
                slot.Received += OnBlockReceived;
            }
        }
        WhenTapped(confirmButton, () => OnConfirmButtonClick().Forget());
        UpdateEnvironment();
    }

    protected override Task Run()
    {
        UpdateEnvironment();
        dozo.State.PlayOnce("greeting");
        PlaySimulator().Forget();
        TellAndAsk(Tell, E1263_SoundKey.Dozo3);
        ShowHow();
        return Task.CompletedTask;
    }

    /// <summary>The arrow sets out when one hears of it, or as soon as the child has written something to play.</summary>
    private async Task Tell()
    {
        try
        {
            await Say(E1263_SoundKey.Dozo1);
            await Pause(Breath);
        }
        finally
        {
            _isTold = true;
        }
    }

    /// <summary>Box after box, round after round, until the song has been celebrated.</summary>
    private async Task PlaySimulator()
    {
        await Wait.Until(() => _isTold, Visit);
        while (true)
        {
            var (here, next) = (Selected.Score[_codingStep].Node.LocalPosition.X, Selected.Score[1].Node.LocalPosition.X - Selected.Score[0].Node.LocalPosition.X);
            playArrowBar.LocalPosition = playArrowBar.LocalPosition with { X = here - (next / 2) };
            playArrowBar.MoveLocalXTo(here + (next / 2), BlockDuration);
            foreach (var turtle in turtleList)
                turtle.Play(_codingStep);
            await Pause(BlockDuration);
            _codingStep = (_codingStep + 1) % E1263Turtle.Slots;
        }
    }

    private void OnTurtleClick(int turtle)
    {
        SoundLoader.PlaySfxFromKey(E1263_SoundKey.SelectTouch);
        turtleList[turtle].Greet();
        if (_selected == turtle)
            return;
        _selected = turtle;
        UpdateEnvironment();
        if (!IsReadyToConfirm)
            OpenTurn(E1263_SoundKey.Dozo3);
    }

    private void UpdateEnvironment()
    {
        foreach (var turtle in turtleList)
            turtle.ScoreRoot.IsSwitchedOn = turtle == Selected;
        (topBg.Sprite, jobIcon.Sprite) = (new Sprite(looks[_selected].Frame), new Sprite(looks[_selected].Icon));
        spotLight.ShineOn(Selected.Node.Position);
    }

    private void OnBlockChanged()
    {
        if (_isClear)
            return;
        if (IsReadyToConfirm && !confirmButton.IsSwitchedOn)
        {
            Hit();
            confirmButton.IsSwitchedOn = true;
            // Whoever has a song may listen to it.
            NoReactionGuide?.SetInterval(Hesitation.Usual);
            Ask(E1263_SoundKey.Dozo4);
            ShowConfirmButton().Forget();
        }
        else if (Selected.BlockCount == EnoughBlocks && !_hasAsked)
        {
            Hit();
            _hasAsked = true;
            Ask(E1263_SoundKey.Dozo2);
            ShowStep(ShowWay);
        }
    }

    /// <summary>Only where the arrow is a box refuses anything.</summary>
    private static void OnBlockReceived(Drop drop)
    {
        if (!drop.IsRight)
            SoundLoader.PlayFromKeyIfNotSaying(E1263_SoundKey.ArrowIsThere);
    }

    private async Task ShowConfirmButton()
    {
        var place = confirmButton.LocalPosition.Y;
        await confirmButton.MoveLocalYTo(place, SlideSeconds).From(place - Below).Finished(Visit);
        if (!_isClear)
            ShowStep(ShowWay);
    }

    /// <summary>Until there is a song, the hand comes again and again to whoever waits. Now and then one hears the task, too.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (IsReadyToConfirm)
        {
            await base.OnNoReactionGuideStart(token);
            return;
        }
        for (var i = 0; i < HandsBeforeTask; i++)
            await Task.WhenAll(ShowWay(token), Wait.Seconds(SecondsFromHandToHand, token));
        await RepeatTask(token);
    }

    /// <summary>
    /// When the chosen turtle has enough to play, the hand goes to all that haven't. With the check mark it shows both ways on: that, and one of them.
    /// </summary>
    protected override Task ShowWay(CancellationToken token)
    {
        Vector3[] others = [.. turtleList.Where(static turtle => turtle.BlockCount < EnoughBlocks).Select(static turtle => turtle.Node.ExGetSeenMiddle())];
        if ((!IsReadyToConfirm && Selected.BlockCount < EnoughBlocks) || others.Length == 0 || shareData?.HandGuide is not { } hand)
            return base.ShowWay(token);
        Vector3[] places = IsReadyToConfirm ? [confirmButton.Position, Game.Random.Pick(others)] : others;
        hand.Stop();
        hand.ShowAt(places[0]).Click1();
        foreach (var place in places.Skip(1))
            hand.Move(place, HandSeconds).Click1();
        return hand.Hide().SequenceToUniTask(token);
    }

    /// <summary>The child goes on meanwhile.</summary>
    private void Ask(string task)
    {
        dozo.State.PlayOnce("correct");
        SoundLoader.StopNarration();
        GiveTask(task);
    }

    /// <summary>The tiger comes to dance, and is celebrated while the song goes on.</summary>
    private async Task OnConfirmButtonClick()
    {
        _isClear = true;
        CloseTurn();
        Hit();
        SoundLoader.StopNarration();
        SoundLoader.PlaySfxFromKey(E1263_SoundKey.SelectTouch);
        spotLight.Brighten();
        playBarTrans.MoveLocalYTo(playBarTrans.LocalPosition.Y - Below, SlideSeconds).Ease(Ease.InBack);
        tiger.Node.IsSwitchedOn = true;
        await Task.WhenAll(Say(E1263_SoundKey.Dozo5), Dance(), PlayOn());
        await Pause(Breath);
        SoundLoader.PlaySfxFromKey(E1263_SoundKey.GameClear);
        clearEffect.PlayOnce();
        await Pause(PartySeconds);
        CompleteStage();
    }

    private async Task Dance()
    {
        await tiger.Go(tiger.Node.Position with { X = 0 }, Gait.Run, Visit);
        tiger.State.Set(0, "dance", loop: true);
        dozo.State.Set(0, "dance", loop: true);
    }

    /// <summary>To the end of the next box.</summary>
    private async Task PlayOn()
    {
        for (var i = 0; i < 2; i++)
        {
            var box = _codingStep;
            await Wait.Until(() => _codingStep != box, Visit);
        }
    }
}

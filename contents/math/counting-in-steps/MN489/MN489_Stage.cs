namespace Tovana.Contents.Math.MN489;

/// <summary>The child counts what it sees. Then all is hidden, and it taps the number; whoever isn't sure may look again.</summary>
public sealed class MN489_Stage : ToldStage, IKnowsNextMoves
{
    private const int Cards = 3;
    private const float CountSeconds = 8, PatienceSeconds = 30, CardsApart = 340, RiseSeconds = 1.6f, SwayHeight = 18, SecondsToReason = 1.5f;

    /// <summary>All that there can be, in the order in which it is counted.</summary>
    public Node[] countObjs = [];

    /// <summary>The smallest and the largest answer.</summary>
    public int least, most;

    /// <summary>Opens the question.</summary>
    public Node signBoard = null!;

    /// <summary>Shows once more what there is to count.</summary>
    public Node backButton = null!;

    public MN489_ScreenCover cover = null!;
    public AnswerRow quiz = null!;
    public Color color;

    /// <summary>The keys of what is asked, and of the cover's sound.</summary>
    public string question = "", coverSound = "";

    /// <summary>Whether the things come from below.</summary>
    public bool rises;

    /// <summary>Whether they swim or float, and never hang quite still.</summary>
    public bool sways;

    private Node[] _cards = [];
    private bool _isChange, _isSelect, _backGuide;

    public int Answer { get; private set; }

    protected override string Reminder => _isSelect ? question : MN489_SoundKey.kr_mn489_na7_04;

    private IEnumerable<Node> Counted => countObjs.Take(Answer);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _isChange && _isSelect ? [] : [new Move.Tap(signBoard)];

    protected override bool RingsAtEnd => true;

    protected override async Task Run()
    {
        WhenTapped(signBoard, () => ShowQuiz().Forget());
        WhenTapped(backButton, () => HideQuiz().Forget());
        if (rises)
        {
            SoundLoader.PlaySfxFromKey(MN489_SoundKey.mn406_03_balloonup);
            foreach (var thing in countObjs)
                thing.MoveBy(new(0, 1100), Game.Random.Range(0.9f, RiseSeconds)).Ease(Ease.OutQuad);
        }
        if (sways)
            foreach (var thing in countObjs)
                thing.MoveBy(new(0, SwayHeight), Game.Random.Range(1.1f, 1.7f)).After(rises ? RiseSeconds : 0).Ease(Ease.InOutSine).BackAndForth();
        foreach (var line in opening[..^1])
            await Say(line);
        await Explain(opening[^1], [.. Counted]);
        await Pause(CountSeconds);
        signBoard.IsSwitchedOn = true;
        signBoard.Pulse(1.15f, 0.6f, 3);
        // Whoever has counted needn't listen to the end.
        GiveTask(MN489_SoundKey.kr_mn489_na7_04);
        await SoundLoader.Quiet(Visit);
        await Pause(PatienceSeconds);
        // Whoever still waits has just been told what to do.
        await SoundLoader.Quiet(Visit);
        if (!_isChange)
            await ShowQuiz();
    }

    /// <summary>Whoever doesn't know the answer may look again, however often it hesitates; whoever has done nothing at all is shown it in the end.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (!_isSelect || NeedsAnswer)
            await base.OnNoReactionGuideStart(token);
        else
        {
            await SoundLoader.Quiet(token);
            await ShowBackButton(token);
        }
    }

    protected override void OnCreate()
    {
        Answer = Game.Random.Range(least, most + 1);
        foreach (var spare in countObjs.Skip(Answer))
            spare.IsSwitchedOn = false;
        (signBoard.IsSwitchedOn, backButton.IsSwitchedOn, cover.Node.IsSwitchedOn) = (false, false, false);
        // Near enough to be worth counting.
        int[] others = [Answer - 2, Answer - 1, Answer + 1, Answer + 2, Answer + 10];
        _cards = [.. Game.Random.Shuffle(Game.Random.Shuffle(others).Take(Cards - 1).Append(Answer)).Select(Card)];
        quiz.Set(_cards, CardsApart, IsRight);
        if (rises)
            foreach (var thing in countObjs)
                thing.LocalPosition -= new Vector3(0, 1100, 0);
    }

    private Node Card(int number)
    {
        var picture = Things.Card($"{number}", color, 270, 310);
        var card = quiz.Node.Picture(picture, default, order: 810).Node;
        card.Name = $"{number}";
        card.Area(new(270, 310));
        return card;
    }

    private bool IsRight(Node card) => card.Name == $"{Answer}";

    private async Task ShowQuiz()
    {
        Interact!.CanInteract = false;
        (var isFirst, _isChange) = (!_isChange, true);
        SoundLoader.StopNarration();
        SoundLoader.PlaySfxFromKey(MN489_SoundKey.ld409_02_success);
        SoundLoader.PlaySfxFromKey(coverSound);
        await cover.PlayAppear();
        signBoard.IsSwitchedOn = false;
        quiz.Node.IsSwitchedOn = true;
        quiz.Set(_cards, CardsApart, IsRight);
        SoundLoader.PlaySfxFromKey(MN489_SoundKey.mn607_09_whoosh);
        await quiz.Rise();
        backButton.IsSwitchedOn = true;
        _isSelect = true;
        if (!isFirst)
        {
            OpenTurn(question);
            return;
        }
        GiveTask(question);
        // It goes on while the child looks again.
        await Find(quiz, react: _ => Doubt(), task: question);
        await Clear();
    }

    private async Task HideQuiz()
    {
        Interact!.CanInteract = _isSelect = false;
        shareData?.MindSet?.Reset();
        SoundLoader.PlaySfxFromKey(MN489_SoundKey.ld409_02_success);
        await Uncover();
        signBoard.IsSwitchedOn = true;
        OpenTurn(MN489_SoundKey.kr_mn489_na7_04);
    }

    private Task Uncover()
    {
        (quiz.Node.IsSwitchedOn, backButton.IsSwitchedOn) = (false, false);
        SoundLoader.PlaySfxFromKey(coverSound);
        return cover.PlayDisappear();
    }

    private async Task Clear()
    {
        shareData?.HandGuide?.Stop();
        SoundLoader.PlaySfxFromKey(MN489_SoundKey.ld409_03_success_02);
        Burst(_cards.First(IsRight), order: 900);
        await Pause(1);
        await Uncover();
        foreach (var thing in Counted)
            thing.Pulse(1.15f, 0.6f, 2);
        await Say(await SoundLoader.Join(MN489_SoundKey.kr_mn489_na7_07, NumberWords.Of(Answer), closing));
        if (!IsLastStage)
            Node.Effect(Particles.Clear, order: 900).PlayOnce();
        await CompleteStage(MN489_SoundKey.mo523_03_stageclear);
    }

    private void Doubt()
    {
        SoundLoader.PlaySfxFromKey(MN489_SoundKey.ld401_03_fail);
        // Whoever errs on, also after having looked again, is shown once more where it can count.
        if (Modules.MindSet.MindSet.NeedsHelp(StageResult!.wrongCount.Value))
            ShowBackButton(Visit).Forget();
        else
        {
            PulseBackButton();
            if (IsFirstStage && !_backGuide)
                ShowBackAfterReason(StageResult.wrongCount.Value).Forget();
        }
    }

    /// <summary>The child hears first why its answer was wrong. Whoever goes on at once needs no more.</summary>
    private async Task ShowBackAfterReason(int mistakes)
    {
        await Pause(SecondsToReason);
        await SoundLoader.Quiet(Visit);
        if (_isSelect && StageResult!.wrongCount.Value == mistakes && Interact is { CanInteractAndNotInteracting: true })
            NoReactionGuide?.ShowNow(ShowBackButton);
    }

    /// <summary>Behind it one can count again.</summary>
    private void PulseBackButton() => backButton.Pulse(1.15f, 0.5f, 4);

    private async Task ShowBackButton(CancellationToken token)
    {
        _backGuide = true;
        PulseBackButton();
        SoundLoader.PlayFromKey(MN489_SoundKey.kr_mn489_na7_06);
        if (HandGuideUtils.Click(shareData?.HandGuide, backButton.Position) is { } hand)
            await hand.SequenceToUniTask(token);
    }
}

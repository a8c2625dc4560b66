namespace Tovana.Contents.Math.MO645;

/// <summary>Two balls make ten in the first box, the third one lies in the second: so one sees how many there are.</summary>
public sealed class MO645_Stage : AskingStage
{
    private const int Ten = 10;

    /// <summary>Where the first box waits for its balls.</summary>
    private static readonly Vector2 s_firstBoxAppearingPoint = new(0, -238);

    public MO645_QuizBall[] quizBalls = [];
    public MO645_Box[] boxes = [];
    public MO645_AnswerBall[] answers = [];
    public Node[] boxSigns = [];
    public SkeletonRenderer hero = null!;
    public ParticleSystem clear = null!;

    private MO645_Box _currentBox = null!;

    private int Other => boxes[1].PairBalls[0].Number;

    /// <summary>All three balls as they lie, which is the other way around in some plays.</summary>
    private string Sum => $"{string.Join(" + ", quizBalls.Select(static ball => ball.Number))} = ?";

    protected override bool BeginsWithExample => true;

    protected override bool CountsSlips => true;

    public override void OpenTurn(string task)
    {
        base.OpenTurn(task);
        if (IsFirstStage && _currentBox == boxes[0])
            ShowStep(ShowPair);
    }

    protected override async Task Run()
    {
        foreach (var ball in quizBalls)
        {
            ball.OnBeginDragEvent += (_, _) => SoundLoader.PlaySfxFromKey(MO645_SoundKey.mo503_03_touch);
            ball.Dropped += drop => Judge(ball, drop);
            ball.Settled += () => Push(ball).Forget();
        }
        NoPartner.Learn([Other], [.. boxes[0].PairBalls.Select(static ball => ball.Number)]).Forget();
        if (IsFirstStage)
        {
            await Pause(0.5f);
            await Explain(Sum, [.. quizBalls.Select(static ball => ball.Node)]);
        }
        await Fill(boxes[0], s_firstBoxAppearingPoint, IsFirstStage ? MO645_SoundKey.kr_mo645_na2_01 : "");
    }

    protected override void OnCreate()
    {
        foreach (var thing in boxSigns.Append(answers[1].Node))
            thing.IsSwitchedOn = false;
    }

    private async Task Fill(MO645_Box box, Vector2 at, string story = "")
    {
        _currentBox = box;
        if (story.Length > 0)
            await Say(story);
        SoundLoader.PlaySfxFromKey(MO645_SoundKey.mn607_09_whoosh);
        if (box == boxes[0])
        {
            await box.Appear(at, Visit);
            GiveTask(task);
            return;
        }
        BeginTask(task);
        await box.Appear(at, Visit);
        OpenTurn(task);
    }

    /// <summary>It takes two balls to make ten: the hand brings one after the other.</summary>
    private async Task ShowPair(CancellationToken token)
    {
        foreach (var ball in _currentBox.PairBalls)
            if (HandGuideUtils.Show(shareData?.HandGuide, new Move.Drag(ball.Node, () => _currentBox.Node.Position)) is { } hand)
                await hand.SequenceToUniTask(token);
    }

    private void Judge(MO645_QuizBall ball, Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            // The next one can be taken when this one lies in the box.
            CloseTurn();
            SoundLoader.PlaySfxFromKey(MO645_SoundKey.mn618_cutobject_2);
            return;
        }
        MissAndHelp(MO645_SoundKey.c0361_12_blockfail, hero);
        SwellForHelp(_currentBox.PairBalls.Where(static fitting => fitting.Place is null).Take(1).Select(static fitting => fitting.Node));
        if (drop.Place is null)
            SoundLoader.PlayFromKey(MO645_SoundKey.IntoBox);
        else if (_currentBox == boxes[1])
            SoundLoader.PlayFromKey(MO645_SoundKey.Full);
        else if (boxes[1].PairBalls.Contains(ball))
            SoundLoader.PlayFromKey(NoPartner.Tell(ball.Number, Ten, boxes[0].PairBalls.Where(static fitting => fitting.Place is not null).Sum(static fitting => fitting.Number)));
    }

    private async Task Push(MO645_QuizBall ball)
    {
        var box = _currentBox;
        box.Push(ball);
        if (!box.IsFull)
        {
            ReopenTurn();
            return;
        }
        hero.State.PlayOnce("correct");
        await Pause(MO645_Box.FadeSeconds);
        SoundLoader.PlaySfxFromKey(MO645_SoundKey.mn618_cutobject_1);
        if (box == boxes[1])
        {
            await box.CloseBox();
            await Add();
            return;
        }
        SoundLoader.PlaySfxFromKey(MO645_SoundKey.mo401_18_slide02);
        await Task.WhenAll(box.CloseBox(), box.MoveToOrigin(Visit));
        task = Index < 2 ? MO645_SoundKey.kr_mo645_na2_03 : MO645_SoundKey.Other;
        // Help comes after as many mistakes as with the first box.
        shareData?.MindSet?.Reset();
        await Fill(boxes[1], boxes[1].OriginPosition);
    }

    /// <summary>All three balls, and then the two boxes, tell the same answer.</summary>
    private async Task Add()
    {
        SoundLoader.PlaySfxFromKey(MO645_SoundKey.mn607_07_marimba);
        PopUp([.. boxSigns, answers[1].Node]);
        await Pause(1);
        await Explain(Sum, [.. quizBalls.Select(static ball => ball.Sign), answers[0].Node]);
        var third = SoundLoader.PlayFromKey($"10 + {Other} = {10 + Other}") / 3;
        foreach (var box in boxes)
        {
            box.Node.Pulse(1.15f);
            await Pause(third);
        }
        SoundLoader.PlaySfxFromKey(MO645_SoundKey.mo440_09_capsuleopen);
        foreach (var answer in answers)
            answer.ShowAnswer();
        Burst(answers[0].Node);
        clear.PlayOnce(answers[1].Node.Position);
        await Pause(third);
        hero.State.Set(0, "correct", loop: true);
        await Pause(SoundLoader.PlaySfxFromKey(MO645_SoundKey.MO406_success_01) * 0.75f);
        CompleteStage();
    }
}

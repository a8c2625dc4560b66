namespace Tovana.Contents.Logic.LS602;

/// <summary>A boy wants a picture, but in his machine it is cut into strips. The child pulls them until they fit together.</summary>
public sealed class LS602_Stage : StageBase, IKnowsNextMoves
{
    private const float BubbleSeconds = 0.4f, SwellSeconds = 1, FallSeconds = 1, WishFalls = 230, PictureFalls = 1000, InHand = 150, RefuseAfter = 0.4f, RefuseSeconds = 1, RefuseDegrees = 30;

    public SkeletonRenderer CharacterAni = null!;

    /// <summary>Shows what the boy wants.</summary>
    public Node AnswerGrop = null!;

    public LS602_Scroll[] _scrollController = [];

    /// <summary>The picture without its cuts.</summary>
    public Node FullFrame = null!;

    /// <summary>The picture that is wanted, and its place among all pictures.</summary>
    public Picture _answerFullImage = null!;
    public int AnswerImage;

    /// <summary>What the boy says: at first, about another picture, and about the right one; and the task.</summary>
    public string hi = "", task = "", noAnswer = "", smile = "";

    private ParticleSystem _clear = null!;

    /// <summary>One strip of the right picture beside another one can look whole to a child, who waits then.</summary>
    protected override bool IsBegun => Array.Exists(_scrollController, strip => strip.NowScrollItem == AnswerImage);

    /// <summary>A strip that isn't right yet; what still runs has to come to rest first.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is not { CanInteractAndNotInteracting: true } ? []
        : Array.Exists(_scrollController, static strip => strip.IsMoving) ? [new Move.Wait(0.3f)]
        : _scrollController.Where(strip => strip.NowScrollItem != AnswerImage).Select(strip => strip.PullTowards(AnswerImage));

    protected override async Task Run()
    {
        foreach (var strip in _scrollController)
        {
            strip.Touched += Look;
            strip.Snapped += ScrollStopAction;
            WhenTapped(strip.Node, strip.RunOn);
        }
        Act("greeting");
        if (IsFirstStage)
            AnswerGrop.PopUp(BubbleSeconds);
        else
            DropWish();
        await Say(hi);
        GiveTask(task);
        if (IsFirstStage)
            await ShowNextMove(Visit);
    }

    protected override void OnCreate()
    {
        _clear = Node.Effect(Particles.Clear);
        FullFrame.IsSwitchedOn = AnswerGrop.IsSwitchedOn = false;
    }

    /// <summary>Judges when no strip runs any more. As long as they show parts of different pictures, the child is busy.</summary>
    private void ScrollStopAction()
    {
        var first = _scrollController[0].NowScrollItem;
        if (Array.Exists(_scrollController, static strip => strip.IsMoving))
            return;
        var shown = Array.TrueForAll(_scrollController, strip => strip.NowScrollItem == first) ? first : -1;
        if (shown < 0)
            return;
        if (first == AnswerImage)
            StageClear().Forget();
        else
            NoAnswer();
    }

    private void NoAnswer()
    {
        SoundLoader.PlaySfxFromKey(LS602_SoundKey.ln604_04_fail);
        SoundLoader.PlayFromKey(noAnswer);
        Act("wrong");
        Refuse().Forget();
        MissAndHelp();
    }

    /// <summary>One sees the other picture first, and then again what is wanted.</summary>
    private async Task Refuse()
    {
        await Pause(RefuseAfter);
        AnswerGrop.PunchTurn(RefuseDegrees, RefuseSeconds, swings: 10);
    }

    private async Task StageClear()
    {
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(LS602_SoundKey.ls602_01_success_02);
        _clear.PlayOnce(FullFrame.Position);
        FullFrame.IsSwitchedOn = true;
        FullFrame.ScaleTo(1.1f, SwellSeconds).Ease(Ease.OutElastic);
        foreach (var strip in _scrollController)
            strip.Node.IsSwitchedOn = false;
        CharacterAni.Hold(_answerFullImage, InHand);
        CharacterAni.State.Set(0, "clear", loop: true);
        await Say(smile);
        await Pause(BubbleSeconds);
        if (!IsLastStage)
            LetFall();
        CompleteStage();
    }

    /// <summary>The picture and the wish go while the next stage comes.</summary>
    private void LetFall()
    {
        FullFrame.MoveBy(new(0, -PictureFalls), FallSeconds).Ease(Ease.InBack);
        AnswerGrop.MoveBy(new(0, -WishFalls), FallSeconds).Ease(Ease.InBack);
        AnswerGrop.ExFadeActive(false, FallSeconds);
    }

    /// <summary>The next wish comes down from above.</summary>
    private void DropWish()
    {
        var place = AnswerGrop.Position;
        AnswerGrop.IsSwitchedOn = true;
        AnswerGrop.MoveTo(place, FallSeconds).From(place + new Vector3(0, WishFalls, 0)).Ease(Ease.OutBack);
    }

    /// <summary>Looks at a strip that is pulled, unless he is still sad about another picture.</summary>
    private void Look()
    {
        if (CharacterAni.State.Current()?.Name != "wrong")
            Act("curious");
    }

    private void Act(string animation) => CharacterAni.State.PlayOnce(animation);
}

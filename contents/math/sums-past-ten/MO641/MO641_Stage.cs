namespace Tovana.Contents.Math.MO641;

/// <summary>The child finds two bubbles with ten fish together, and then says how many there are with those of a third one.</summary>
public sealed class MO641_Stage : StageBase, IKnowsNextMoves
{
    private const int Ten = 10;
    private const float RiseSeconds = 1.5f, SwimSeconds = 1.6f, LeaveSeconds = 2, PanelSeconds = 0.5f;

    /// <summary>The bubbles to choose from; the two that have ten fish; the one that comes later.</summary>
    public IReadOnlyList<MO641_TaskBubble> bubbles = [], correctBubbles = [];
    public MO641_TaskBubble bubbleTask_2 = null!;

    /// <summary>Where the fish swim in a row: ten, and below them the others.</summary>
    public IReadOnlyList<Vector2> linePos = [];

    public AnswerRow answers = null!;

    /// <summary>The solved sum, seen in the end.</summary>
    public Formula resultCount = null!;

    private bool _isChoosing;

    private (int First, int Second, int More) Numbers => (correctBubbles[0].Fishs.Count, correctBubbles[1].Fishs.Count, bubbleTask_2.Fishs.Count);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        _isChoosing && Interact is { CanInteractAndNotInteracting: true } ? correctBubbles.Where(static bubble => !bubble.IsPicked).Select(static bubble => new Move.Tap(bubble.Node)) : [];

    protected override void OnCreate() => resultCount.Node.IsSwitchedOn = false;

    protected override async Task Run()
    {
        foreach (var bubble in bubbles)
            WhenTapped(bubble.Node, () => OnBubbleClick(bubble));
        answers.Answered += (_, isRight) => OnSelect(isRight);
        NoPartner.Learn(bubbles.Except(correctBubbles).Select(static bubble => bubble.Fishs.Count), Ten).Forget();
        foreach (var bubble in bubbles)
            bubble.ShowBubble(RiseSeconds);
        await Pause(RiseSeconds);
        await Say($"Ten{Index + 1}");
        _isChoosing = true;
        OpenTurn();
    }

    private void OnBubbleClick(MO641_TaskBubble bubble)
    {
        if (!_isChoosing)
            return;
        if (!correctBubbles.Contains(bubble))
        {
            bubble.Node.ShakeScale(new(0.1f));
            SoundLoader.PlayFromKey(MO641_SoundKey.c0361_12_blockfail);
            MissAndHelp();
            SoundLoader.PlayFromKey(NoPartner.Tell(bubble.Fishs.Count, Ten));
            return;
        }
        SoundLoader.PlayFromKey(MO641_SoundKey.mo503_03_touch);
        if (bubble.IsPicked)
            return;
        bubble.Pick();
        Hit();
        if (correctBubbles.All(static one => one.IsPicked))
            MakeTen().Forget();
    }

    private async Task MakeTen()
    {
        CloseTurn();
        _isChoosing = false;
        // Help comes after as many mistakes as with the bubbles.
        shareData?.MindSet?.Reset();
        await Pause(0.5f);
        var (first, second, more) = Numbers;
        foreach (var bubble in bubbles.Except(correctBubbles))
            bubble.MoveFishOut();
        correctBubbles[0].PopBubble(linePos);
        correctBubbles[1].PopBubble(linePos.Skip(first));
        await Task.WhenAll(Pause(SwimSeconds), IsFirstStage ? Say(MO641_SoundKey.kr_mo641_na2_02) : Task.CompletedTask);
        await Explain($"{first} + {second} = 10", [.. correctBubbles.SelectMany(static bubble => bubble.Fishs)]);
        bubbleTask_2.ShowBubble(1);
        await Say($"More{Index + 1}");
        await Say($"10 + {more} = ?");
        await answers.Rise();
        OpenTurn();
    }

    private void OnSelect(bool isRight)
    {
        if (!isRight)
        {
            SoundLoader.PlayFromKey(MO641_SoundKey.c0361_12_blockfail);
            MissAndHelp();
            return;
        }
        Hit();
        ShowResult().Forget();
    }

    private async Task ShowResult()
    {
        CloseTurn();
        SoundLoader.PlayFromKey(MO641_SoundKey.mo613_11_getcoin02);
        bubbleTask_2.PopBubble(linePos.Skip(10));
        await Pause(SwimSeconds);
        answers.Node.ExFadeActive(false, PanelSeconds);
        resultCount.Node.PopUp(PanelSeconds);
        await Pause(PanelSeconds);
        Node[] ten = [.. correctBubbles.SelectMany(static bubble => bubble.Fishs)];
        await resultCount.Read(Visit, ten, bubbleTask_2.Fishs, [.. ten, .. bubbleTask_2.Fishs]);
        await Pause(PanelSeconds);
        foreach (var bubble in correctBubbles.Append(bubbleTask_2))
            bubble.MoveFishOut();
        SoundLoader.PlayFromKey(MO641_SoundKey.mn407_05_clear);
        await Pause(LeaveSeconds);
        CompleteStage();
    }
}

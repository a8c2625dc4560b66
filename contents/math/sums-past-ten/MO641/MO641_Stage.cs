using Tovana.Contents.Math.MO641.Scripts;

namespace Tovana.Contents.Math.MO641;

/// <summary>The child finds two bubbles with ten fish together, and then says how many there are with those of a third one.</summary>
public sealed class MO641_Stage : StageBase, IKnowsNextMoves
{
    private const float RiseSeconds = 1.5f, SwimSeconds = 1.6f, LeaveSeconds = 2;

    /// <summary>The bubbles to choose from; the two that have ten fish; the one that comes later.</summary>
    public IReadOnlyList<MO641_TaskBubble> bubbles = [], correctBubbles = [];
    public MO641_TaskBubble bubbleTask_2 = null!;

    /// <summary>Where the fish swim in a row: ten, and below them the others.</summary>
    public IReadOnlyList<Vector2> linePos = [];

    public AnswerRow answers = null!;

    private bool _isChoosing;

    private (int First, int Second, int More) Numbers => (correctBubbles[0].Fishs.Count, correctBubbles[1].Fishs.Count, bubbleTask_2.Fishs.Count);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        _isChoosing && Interact is { CanInteractAndNotInteracting: true } ? correctBubbles.Where(static bubble => !bubble.IsPicked).Select(static bubble => new Move.Tap(bubble.Node)) : [];

    protected override async Task Run()
    {
        foreach (var bubble in bubbles)
            WhenTapped(bubble.Node, () => OnBubbleClick(bubble));
        answers.Answered += (_, isRight) => OnSelect(isRight);
        foreach (var bubble in bubbles)
            bubble.ShowBubble(RiseSeconds);
        await Pause(RiseSeconds);
        await Say(MO641_SoundKey.kr_mo641_na2_01);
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
        Interact!.CanInteract = _isChoosing = false;
        await Pause(0.5f);
        var (first, second, more) = Numbers;
        foreach (var bubble in bubbles.Except(correctBubbles))
            bubble.MoveFishOut();
        correctBubbles[0].PopBubble(linePos);
        correctBubbles[1].PopBubble(linePos.Skip(first));
        await Task.WhenAll(Say(MO641_SoundKey.kr_mo641_na2_02), Pause(SwimSeconds));
        await Explain($"{first} + {second} = 10", [.. correctBubbles.SelectMany(static bubble => bubble.Fishs)]);
        bubbleTask_2.ShowBubble(1);
        await Say(MO641_SoundKey.kr_mo641_na2_04);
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
        Interact!.CanInteract = false;
        SoundLoader.PlayFromKey(MO641_SoundKey.mo613_11_getcoin02);
        var more = bubbleTask_2.Fishs.Count;
        bubbleTask_2.PopBubble(linePos.Skip(10));
        await Pause(SwimSeconds);
        await Explain($"10 + {more} = {10 + more}", [.. correctBubbles.Append(bubbleTask_2).SelectMany(static bubble => bubble.Fishs)]);
        foreach (var bubble in correctBubbles.Append(bubbleTask_2))
            bubble.MoveFishOut();
        SoundLoader.PlayFromKey(MO641_SoundKey.mn407_05_clear);
        await Pause(LeaveSeconds);
        CompleteStage();
    }
}

namespace Tovana.Contents.Math.MM527.Scripts;

/// <summary>Four months: the friends tell about each, and the child finds its picture among those below the calendar.</summary>
public sealed class MM527_StageClick : MM527_Stage, IKnowsNextMoves
{
    private const float FlySeconds = 0.5f;

    /// <summary>The months, in their order, and one from another part of the year.</summary>
    public Month[] months = [];
    public Month stray = null!;

    /// <summary>The pictures to choose from: one for each month, and a last one of the stray month.</summary>
    public Node[] quizItemObjList = [];

    /// <summary>The key of what is said at the end.</summary>
    public string ending = "";

    private int answerCnt;
    private bool _isFound;

    private Node Right => quizItemObjList[answerCnt];

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? [new Move.Tap(Right)] : [];

    protected override void OnCreate()
    {
        foreach (var (item, month) in quizItemObjList.Zip(months.Append(stray)))
            WhenTapped(item, () => Judge(item, month));
    }

    protected override async Task Run()
    {
        foreach (var month in months)
        {
            await Turn(month, isKnown: false);
            await Say(MM527_SoundKey.Story(month));
            task = MM527_SoundKey.Task(month);
            await Say(task);
            _isFound = false;
            OpenTurn();
            await Wait.Until(() => _isFound, Visit);
            await Stick(Right);
            answerCnt++;
        }
        quizItemObjList[^1].ExFadeActive(false, FlySeconds);
        await Celebrate(ending);
    }

    private void Judge(Node item, Month month)
    {
        if (item == Right)
        {
            CloseTurn();
            Hit();
            shareData?.MindSet?.Reset();
            SoundLoader.PlaySfxFromKey(MM527_SoundKey.success);
            _isFound = true;
            return;
        }
        SoundLoader.PlaySfxFromKey(MM527_SoundKey.fail);
        item.SayNo();
        MissAndReply(() => Say(MM527_SoundKey.Belongs(month))).Forget();
    }

    /// <summary>The picture flies onto the page of its month.</summary>
    private async Task Stick(Node item)
    {
        bimo.State.PlayOnce("correct");
        vezez.State.PlayOnce("correct");
        foreach (var renderer in item.FindAll<Renderer>())
            renderer.SortingOrder += 50;
        await item.MoveTo(calendar.Node.Position, FlySeconds).Ease(Ease.InOutQuad).Finished(Visit);
        calendar.Reveal(months[answerCnt]);
        item.IsSwitchedOn = false;
        sd.successParticle.PlayOnce(calendar.Node.Position);
        await Say(MM527_SoundKey.Name(months[answerCnt]));
    }
}

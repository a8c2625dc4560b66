namespace Tovana.Contents.Coding.Poses;

/// <summary>The child brings the robot card after card. It looks at each, and takes the pose. Whoever has had enough pushes the tick.</summary>
public sealed class PoseLesson : TeachStage
{
    private const float HoldSeconds = 1.2f, RestSeconds = 0.5f, HideSeconds = 1, HappyAfter = 1, TakeSeconds = 1, GrowSeconds = 0.3f, SizeOnBoard = 1.2f;

    private CancellationTokenSource _enough = new();

    /// <summary>Where the robot sees the cards. It isn't needed any more when the robot knows them all.</summary>
    public Node board = null!;

    /// <summary>What the robot does when it knows a card: it takes the pose, and may then dance, one move after the other.</summary>
    public IReadOnlyDictionary<LessonCard, IReadOnlyList<string>> moves = new Dictionary<LessonCard, IReadOnlyList<string>>();

    /// <summary>The keys of the lines that ask for the cards, that the robot says when it knows all, and that praise the child.</summary>
    public string task = "", happy = "", praise = "";

    protected override CancellationToken Enough => _enough.Token;

    private TickEntry Main => Node.FindAbove<TickEntry>()!;

    protected override Task Begin()
    {
        _enough = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        Main.OfferEnd(End);
        BeginTask(task);
        return table.Deal(Enough);
    }

    protected override Task Learn(LessonCard card)
    {
        card.Node.ScaleTo(SizeOnBoard, GrowSeconds);
        return base.Learn(card);
    }

    protected override async Task Practise(LessonCard card)
    {
        // The robot has it now.
        card.Node.ExFadeActive(false, TakeSeconds);
        Move(moves[card][0]);
        await Pause(HoldSeconds);
        foreach (var dance in moves[card].Skip(1))
        {
            await Pause(Move(dance));
            robot.Rest();
            await Pause(RestSeconds);
        }
        robot.Rest();
    }

    protected override async Task Finish()
    {
        await Pause(HappyAfter);
        board.ExFadeActive(false, HideSeconds);
        table.Node.ExFadeActive(false, HideSeconds);
        await Pause(HideSeconds);
        robot.figure.State.Set(0, "clear", loop: true);
        await Say(happy);
        await Say(praise);
        Main.TakeBack();
    }

    /// <summary>Tells how long it takes once.</summary>
    private float Move(string move)
    {
        SoundLoader.PlaySfxFromKey(Poses_SoundKey.pose);
        return robot.figure.State.Set(0, move, loop: true).Duration;
    }

    private void End()
    {
        if (IsCompleted)
            return;
        _enough.Cancel();
        Main.TakeBack();
        CloseTurn();
        SoundLoader.StopNarration();
        CompleteStage();
    }
}

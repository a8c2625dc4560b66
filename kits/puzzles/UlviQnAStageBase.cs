namespace Tovana.Modules.Ulvi.Contents;

/// <summary>
/// A question that is answered by bringing every piece to its place. The stage judges, counts and helps; a lecture says the task and what
/// comes before and after.
/// </summary>
public abstract class UlviQnAStageBase : ULVILectureContents, UlviIScheduler
{
    private const float SwellSeconds = 0.15f;

    /// <summary>All pieces, also those that belong nowhere.</summary>
    public UlviObject[] interactionObjects = [];

    /// <summary>The key of the task. It is said again to a child who hesitates.</summary>
    public string taskKey = "";

    /// <summary>Whether the hand shows at once how it is done, for the first question of its kind.</summary>
    public bool useFirstGuide;

    /// <summary>A piece belongs in its place, and nowhere else.</summary>
    protected override bool CountsSlips => true;

    protected override bool RepeatsExample => useFirstGuide;

    /// <summary>How large a piece is in the child's hand.</summary>
    protected virtual float InHand => 1.1f;

    private UlviScheduler Scheduler => Node.GetOrAdd<UlviScheduler>();

    void UlviIScheduler.OnInteractionBegin(Node answerObject, Node? questionObject, bool isDrag)
    {
        answerObject.ScaleTo(InHand, SwellSeconds);
        OnInteractionBegin(answerObject, questionObject);
    }

    void UlviIScheduler.OnInteractionEnded(Node answerObject, Node? questionObject, bool isDrag)
    {
        answerObject.ScaleTo(1, SwellSeconds);
        OnInteractionEnded(answerObject);
    }

    void UlviIScheduler.OnComplete(Node answerObject, Node? questionObject, int completedCount, bool all)
    {
        Hit();
        OnComplete(answerObject, questionObject!, all);
    }

    void UlviIScheduler.OnCompleteMoveEnded(Node answerObject, Node? questionObject, int completedCount, bool all) =>
        OnCompleteMoveEnded(answerObject, questionObject!, all);

    void UlviIScheduler.OnWrong(Node go)
    {
        MissAndHelp();
        OnWrong(go);
    }

    /// <summary>The child has taken a piece.</summary>
    protected virtual void OnInteractionBegin(Node answerObject, Node? questionObject) { }

    /// <summary>The child has let go of it, wherever that was.</summary>
    protected virtual void OnInteractionEnded(Node answerObject) { }

    /// <summary>A piece has found its place, and is on its way into it.</summary>
    protected virtual void OnComplete(Node answerObject, Node questionObject, bool all) { }

    /// <summary>It lies there now.</summary>
    protected virtual void OnCompleteMoveEnded(Node answerObject, Node questionObject, bool all) { }

    /// <summary>A piece was let go of where it doesn't belong, and goes home; or it was tapped, and shakes.</summary>
    protected virtual void OnWrong(Node go) { }

    /// <summary>Which piece this is, as they were laid out.</summary>
    protected int NumberOf(Node piece) => Array.FindIndex(interactionObjects, answer => answer.Node == piece);

    protected override void OnCreate() => _ = Scheduler;

    /// <summary>Whoever knows already what to do needn't hear it out.</summary>
    protected override Task Tell()
    {
        BeginTask(taskKey);
        return Task.CompletedTask;
    }

    protected override async Task Play()
    {
        var filled = Scheduler.WaitForCompleteAll(this);
        // Before that nothing can be taken, and there is no next move to show.
        if (useFirstGuide)
            ShowHow();
        await filled;
        await Pause(0);
    }

    protected override Task RepeatTask(CancellationToken token) => taskKey.Length > 0 ? Remind(taskKey, token) : base.RepeatTask(token);

    /// <summary>The place at which a piece was let go of, and judged; null beside all of them.</summary>
    protected static UlviDrop? GapAt(Node go) => go.Get<UlviObject>()?.Tried;
}

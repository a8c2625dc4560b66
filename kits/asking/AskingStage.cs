namespace Tovana.Modules.Asking;

/// <summary>A stage with one question. Whoever hesitates hears it again, while the answers swell, or the hand shows what to do.</summary>
public abstract class AskingStage : StageBase
{
    /// <summary>The key of the question, where it isn't what is said last before the child's turn.</summary>
    public string task = "";

    private ScaleGuide? _guide;

    /// <summary>What the child can choose from; nothing where it carries things.</summary>
    protected virtual IEnumerable<Node> Choices => [];

    /// <summary>Whether the hand finds the right answer, too, when the child sees a kind of task for the first time.</summary>
    protected virtual bool BeginsWithExample => false;

    public override void OpenTurn(string task)
    {
        base.OpenTurn(task);
        ShowHow(BeginsWithExample);
    }

    public override void CloseTurn()
    {
        base.CloseTurn();
        _guide?.Stop();
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        if (Choices.Any())
        {
            _guide = new(Choices, 1.1f);
            await _guide.Start(token);
        }
        else
            await Hint(token);
        if (IsAllRight)
            await ShowNextMove(token);
    }

    protected override Task RepeatTask(CancellationToken token) => task.Length > 0 ? Remind(task, token) : base.RepeatTask(token);

    /// <summary>Things that were hidden appear with a swing.</summary>
    protected static void PopUp(params IEnumerable<Node> things)
    {
        foreach (var thing in things)
            thing.PopUp();
    }
}

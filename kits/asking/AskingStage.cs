namespace Tovana.Modules.Asking;

/// <summary>A stage with one question, which whoever hesitates hears again.</summary>
public abstract class AskingStage : StageBase
{
    /// <summary>The key of the question, where it isn't what is said last before the child's turn.</summary>
    public string task = "";

    /// <summary>Whether the hand finds the right answer, too, when the child sees a kind of task for the first time.</summary>
    protected virtual bool BeginsWithExample => false;

    public override void OpenTurn(string task)
    {
        base.OpenTurn(task);
        ShowHow(BeginsWithExample);
    }

    protected override Task RepeatTask(CancellationToken token) => task.Length > 0 ? Remind(task, token) : base.RepeatTask(token);

    /// <summary>Things that were hidden appear with a swing.</summary>
    protected static void PopUp(params IEnumerable<Node> things)
    {
        foreach (var thing in things)
            thing.PopUp();
    }
}

namespace Tovana.Modules.Asking;

/// <summary>A stage with one question, which whoever hesitates hears again.</summary>
public abstract class AskingStage : StageBase
{
    private const float SecondsToChooseBoth = 3;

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

    /// <summary>The child answers with this piece: it carries it to its place, or only taps it. Both mean the same.</summary>
    /// <param name="judge">Told whether it belongs there.</param>
    protected void AnswerWith(LoosePiece piece, DropPlace place, Action<bool> judge)
    {
        piece.Dropped += drop => judge(drop.IsRight);
        piece.Tapped += _ =>
        {
            Interact!.ClickInteraction();
            var isRight = place.Takes(piece);
            if (isRight)
                piece.Settle(place);
            else
                piece.Node.SayNo();
            judge(isRight);
        };
    }

    /// <summary>Whoever has chosen one of two things that belong together, be it a wrong one, and rests, may think that this was all, and is asked for the other.</summary>
    /// <param name="isChosen">Whether there is still only that one.</param>
    protected async Task AskForOther(Func<bool> isChosen)
    {
        await Pause(SecondsToChooseBoth);
        if (isChosen() && Interact is { CanInteractAndNotInteracting: true })
            AskAgainIfQuiet();
    }

    /// <summary>Things that were hidden appear with a swing.</summary>
    protected static void PopUp(params IEnumerable<Node> things)
    {
        foreach (var thing in things)
            thing.PopUp();
    }
}

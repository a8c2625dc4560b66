namespace Tovana.Modules.Common.BrovanBase;

/// <summary>A stage in which friends write to the child. The card of its mission shows what comes after the telephone.</summary>
public abstract class MessageStage : FennikExpStage, IShowsOnCard
{
    public EXPMessageManager messageManager = null!;

    /// <summary>Null as long as there is only a telephone.</summary>
    public virtual Node? OnCard => null;

    bool IShowsOnCard.IsWorthShowing => OnCard is not null;

    /// <summary>A friend writes; ends when it has been said, and looked at.</summary>
    protected Task Receive(string line, params IReadOnlyList<Picture> pictures) => messageManager.OnAddItem(EXPMessageSlot.Anchor.Left, line, Visit, pictures);

    /// <summary>A friend writes what asks for something; ends with the first word, so that the child needn't hear it out.</summary>
    protected Task Ask(string task, params IReadOnlyList<Picture> pictures) => messageManager.Begin(EXPMessageSlot.Anchor.Left, task, Visit, pictures);

    /// <summary>The child writes.</summary>
    protected Task Send(string line, params IReadOnlyList<Picture> pictures) => messageManager.OnAddItem(EXPMessageSlot.Anchor.Right, line, Visit, pictures);

    /// <summary>Shows that the child is writing, while it thinks or looks for the button. Its message follows at once then.</summary>
    protected void ShowThatChildWrites() => messageManager.ShowBalloon(EXPMessageSlot.Anchor.Right);

    /// <summary>The child writes back whatever it likes, and gets the answer to just that.</summary>
    /// <param name="task">The key of the line that asks for it.</param>
    /// <param name="answers">What the cards show, in their order.</param>
    protected async Task WriteBack(ReplyCards replies, string task, IReadOnlyList<WrittenAnswer> answers)
    {
        ShowThatChildWrites();
        var (shows, says, reply, looks) = answers[await replies.Choose(task, Visit)];
        await Send(says, shows);
        await Receive(reply, looks);
    }
}

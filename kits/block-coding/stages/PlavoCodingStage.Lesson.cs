namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <content>A lesson: the child does just what the hand shows, and so its first script is right.</content>
public abstract partial class PlavoCodingStage
{
    /// <summary>
    /// Whether only the next block can be taken, only the right number chosen, and only the whole script run, until that has happened. What is laid beside its
    /// place goes up in smoke.
    /// </summary>
    public bool isLesson;

    private void BeginLesson()
    {
        foreach (var sample in codingController.BlockPanel.Samples)
            TakeOnlyNext(sample);
        codingController.OnBlockCreate += TakeOnlyNext;
        codingController.OnBlockAddToScript += LeaveOnlyRight;
        foreach (var (command, panel) in commandBlockSelectPanelDict)
            foreach (var (number, button) in panel.buttons.Index())
                button.Interactable = answer.FirstOrDefault(step => step.Command.Equals(command)) is not { } step || step.Choice == number;
    }

    private void EndLesson()
    {
        isLesson = false;
        foreach (var button in commandBlockSelectPanelDict.Values.SelectMany(static panel => panel.buttons))
            button.Interactable = true;
    }

    /// <summary>What isn't where it belongs would have to move on next.</summary>
    private void LeaveOnlyRight(PlavoCommandBlock block)
    {
        if (isLesson && Help.Next is Move.Drag { Thing: var next } && next == block.Node)
            codingController.DestroyBlocks(block);
    }

    private void TakeOnlyNext(PlavoCommandBlock block) =>
        block.BeginDragPredicate += (_, _) => !isLesson || (Help.Next is Move.Drag { Thing: var next } && next == block.Node);
}

namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <content>A lesson: the child does just what the hand shows, and so its first script is right.</content>
public abstract partial class PlavoCodingStage
{
    /// <summary>Whether only the next block can be taken, only the right number chosen, and only the whole script run, until that has happened.</summary>
    public bool isLesson;

    private void BeginLesson()
    {
        foreach (var sample in codingController.BlockPanel.Samples)
            TakeOnlyNext(sample);
        codingController.OnBlockCreate += TakeOnlyNext;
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

    private void TakeOnlyNext(PlavoCommandBlock block) =>
        block.BeginDragPredicate += (_, _) => !isLesson || (Help.Next is Move.Drag { Thing: var next } && next == block.Node);
}

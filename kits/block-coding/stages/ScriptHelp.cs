using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Knows what comes next on the way from the script that lies there to one that solves the task.</summary>
internal sealed class ScriptHelp(PlavoCodingStage stage)
{
    /// <summary>The next move; null when the script is as it should be.</summary>
    public Move? Next(PlavoCommandBlockContainer line, IReadOnlyList<ScriptStep> answer)
    {
        for (var i = 0; i < answer.Count; i++)
        {
            var step = answer[i];
            if (i == line.Blocks.Count)
            {
                var place = i;
                var sample = stage.codingController.BlockPanel.SampleOf(step.Command);
                return new Move.Drag(sample.Node, () => stage.codingController.PlaceFor(line, place, sample));
            }
            var block = line.Blocks[i];
            if (block.Command != step.Command)
                return Away(block);
            if (((block as ISelectableCommandBlock is { } choice ? Choose(choice, step.Choice) : null) ?? (block is PlavoCommandBlockContainer frame ? Next(frame, step.Inside) : null)) is { } inner)
                return inner;
        }
        return line.Blocks.Count > answer.Count ? Away(line.Blocks[^1]) : null;
    }

    private Move? Choose(ISelectableCommandBlock block, int number)
    {
        if (block.SelectedNumber == number)
            return null;
        var panel = stage.commandBlockSelectPanelDict[((PlavoCommandBlock)block).Command];
        return new Move.Tap(panel.Block == block ? panel.buttons[number].Node : block.ClickArea.Node);
    }

    /// <summary>Back to the palette: there it disappears.</summary>
    private Move Away(PlavoCommandBlock block) => new Move.Drag(block.Node, stage.codingController.BlockPanel.Node);
}

using Tovana.Modules.Common.Plavo.Lecture.Coding.CodingSlot;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Knows what comes next on the way from the script that lies there to one that solves the task.</summary>
internal sealed class ScriptHelp(PlavoCodingStage stage)
{
    /// <summary>What isn't as in the answer. In slots each place counts for itself; in a free line the rest closes up, so its beginning does.</summary>
    public static IEnumerable<PlavoCommandBlock> Wrong(PlavoCommandBlockContainer line, IReadOnlyList<ScriptStep> answer)
    {
        var next = 0;
        foreach (var block in line.Places)
        {
            var isRight = block is not null && next < answer.Count && IsAsIn(block, answer[next]);
            if (block is PlavoCommandBlockContainer frame)
                foreach (var inner in isRight ? Wrong(frame, answer[next].Inside) : frame.AllBlocks)
                    yield return inner;
            if (block is not null && !isRight)
                yield return block;
            if (isRight || line is PlavoCodingSlotContainer)
                next++;
        }
    }

    /// <summary>The next move; null when the script is as it should be.</summary>
    public Move? Next(PlavoCommandBlockContainer line, IReadOnlyList<ScriptStep> answer)
    {
        var places = line.Places;
        for (var i = 0; i < answer.Count; i++)
        {
            var step = answer[i];
            if (i >= places.Count || places[i] is not { } block)
                return Bring(step, line, i);
            if (block.Command != step.Command)
                return Away(block);
            if (((block as ISelectableCommandBlock is { } choice ? Choose(choice, step.Choice) : null) ?? (block is PlavoCommandBlockContainer frame ? Next(frame, step.Inside) : null)) is { } inner)
                return inner;
        }
        return places.Skip(answer.Count).LastOrDefault(static block => block is not null) is { } extra ? Away(extra) : null;
    }

    private static bool IsAsIn(PlavoCommandBlock block, ScriptStep step) =>
        block.Command == step.Command && (block is not ISelectableCommandBlock choice || choice.SelectedNumber == step.Choice);

    private Move.Drag Bring(ScriptStep step, PlavoCommandBlockContainer line, int place)
    {
        var sample = stage.codingController.BlockPanel.SampleOf(step.Command);
        return new(sample.Node, () => stage.codingController.PlaceFor(line, place, sample));
    }

    private Move? Choose(ISelectableCommandBlock block, int number)
    {
        if (block.SelectedNumber == number)
            return null;
        var panel = stage.commandBlockSelectPanelDict[((PlavoCommandBlock)block).Command];
        return new Move.Tap(panel.Block == block ? panel.buttons[number].Node : block.ClickArea.Node);
    }

    /// <summary>Back to the palette: there it disappears.</summary>
    private Move.Drag Away(PlavoCommandBlock block) => new(block.Node, stage.codingController.BlockPanel.Node);
}

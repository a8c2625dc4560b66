namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Knows what comes next on the way from the script that lies there to one that solves the task.</summary>
internal sealed class ScriptHelp(BlockStage stage)
{
    /// <summary>
    /// What isn't as in the answer. In slots each place counts for itself; in a free line the rest closes up, so what counts is its
    /// beginning, and what stands behind a block that stays anyway.
    /// </summary>
    public static IEnumerable<PlavoCommandBlock> Wrong(PlavoCommandBlockContainer line, IReadOnlyList<ScriptStep> answer)
    {
        var hasSlots = line is PlavoCodingSlotContainer;
        var next = 0;
        foreach (var block in line.Places)
        {
            while (!hasSlots && block is { IsGiven: true } && next < answer.Count && !answer[next].Command.Equals(block.Command))
                next++;
            var step = block is not null && next < answer.Count && answer[next].Command.Equals(block.Command) ? answer[next] : null;
            var isRight = step is not null && (block as ISelectableCommandBlock is not { } choice || choice.SelectedNumber == step.Choice);
            if (block is PlavoCommandBlockContainer frame)
                foreach (var inner in isRight || (frame.IsGiven && step is not null) ? Wrong(frame, step!.Inside) : frame.AllBlocks)
                    yield return inner;
            if (block is not null && !isRight)
                yield return block;
            if (hasSlots || isRight || block is { IsGiven: true })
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
            if (!block.Command.Equals(step.Command))
                return block.IsGiven ? Bring(step, line, i) : Away(block);
            if (((block as ISelectableCommandBlock is { } choice ? Choose(choice, step.Choice) : null) ?? (block is PlavoCommandBlockContainer frame ? Next(frame, step.Inside) : null)) is { } inner)
                return inner;
        }
        // What was given can't be what is too much.
        return places.Skip(answer.Count).Any(static block => block is not null) ? Away(places.Last(static block => block is { IsGiven: false })!) : null;
    }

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

namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Knows what comes next on the way from the script that lies there to the nearest one that does what is asked for.</summary>
/// <param name="stage">Where it lies.</param>
/// <param name="line">What holds it.</param>
/// <param name="scripts">Scripts that would do, the plainest first. Each also stands for those in which its repeats are written out.</param>
internal sealed class ScriptHelp(BlockStage stage, PlavoCommandBlockContainer line, IEnumerable<IReadOnlyList<ScriptStep>> scripts)
{
    private readonly IReadOnlyList<BlockFit> _fits =
        scripts.Select(script => ScriptMatch.Find(line, script)).OfType<(int Changes, IReadOnlyList<BlockFit> Fits)>().OrderBy(static match => match.Changes).FirstOrDefault().Fits ?? [];

    /// <summary>The next move; null when the script does what is asked for.</summary>
    public Move? Next => NextIn(line, _fits) is { } next ? stage.Uncover(next) : null;

    /// <summary>What no such script has a use for.</summary>
    public IEnumerable<PlavoCommandBlock> Wrong => WrongIn(_fits);

    /// <summary>Whether there is a use for all blocks, though something else may have to be chosen for them.</summary>
    public bool HasUseForAll => HasUse(_fits);

    private static bool HasUse(IEnumerable<BlockFit> fits) => fits.All(static fit => (fit.Block is null || fit.Step is not null) && HasUse(fit.Inside));

    private static IEnumerable<PlavoCommandBlock> WrongIn(IEnumerable<BlockFit> fits) => fits.SelectMany(static fit => fit switch
    {
        { Block: null } => [],
        { Step: null } or { IsMischosen: true, Block: not PlavoRepeatCommandBlock } => (fit.Block as PlavoCommandBlockContainer)?.AllBlocks.Append(fit.Block) ?? [fit.Block],
        _ => WrongIn(fit.Inside),
    });

    private Move? NextIn(PlavoCommandBlockContainer into, IReadOnlyList<BlockFit> fits)
    {
        // Then there is room for the rest.
        if (fits.FirstOrDefault(static fit => fit is { Block: not null, Step: null }) is { } tooMuch)
            return new Move.Drag(tooMuch.Block!.Node, stage.codingController.BlockPanel.Node);
        foreach (var (place, fit) in fits.Index())
        {
            // A slot may stay free.
            if (fit is { Block: null, Step: null })
                continue;
            if (fit.Block is not { } block)
                return Bring(fit, into, place);
            if (block.ParentBlock != into)
                return new Move.Drag(block.Node, () => stage.codingController.PlaceFor(into, place, block));
            if ((fit.IsMischosen && !TakesInFirst(block, fit) ? Choose(block, fit.Step!.Choice) : block is PlavoCommandBlockContainer frame ? NextIn(frame, fit.Inside) : null) is { } next)
                return next;
        }
        return null;
    }

    /// <summary>Whether what lies beside a frame still has to come into it, and nobody is choosing its number already: what repeats comes before how often.</summary>
    private bool TakesInFirst(PlavoCommandBlock frame, BlockFit fit) =>
        fit.Inside is [{ Block: { } beside }, ..] && beside.ParentBlock != frame && stage.commandBlockSelectPanelDict[frame.Command].Block != frame;

    private Move.Drag Bring(BlockFit missing, PlavoCommandBlockContainer into, int place)
    {
        var sample = stage.codingController.BlockPanel.SampleOf(missing.Step!.Command);
        // A frame goes around what is to lie in it.
        return missing.Inside.FirstOrDefault(static fit => fit.Block is not null) is { Block: { } held } && sample is PlavoCommandBlockContainer frame
            ? new(sample.Node, () => held.Node.Position - new Vector3(frame.OffCenter, 0, 0))
            : new(sample.Node, () => stage.codingController.PlaceFor(into, place, sample));
    }

    private Move.Tap Choose(PlavoCommandBlock block, int number)
    {
        var panel = stage.commandBlockSelectPanelDict[block.Command];
        return new(panel.Block == block ? panel.buttons[number].Node : ((ISelectableCommandBlock)block).ClickArea.Node);
    }
}

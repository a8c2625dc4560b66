namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>
/// Finds out how what lies in a line becomes a script that says the same as a sample, with as few changes as possible: repeats may be written out, or
/// made, and nothing goes away for which such a script has a use.
/// </summary>
internal sealed class ScriptMatch
{
    /// <summary>What a child has thought of weighs more than anything else.</summary>
    private const int Removal = 100, OwnAddition = 2, Choice = 1, Unlike = 1;

    /// <summary>Behind the last step.</summary>
    private const int End = int.MaxValue;

    private readonly IReadOnlyList<PlavoCommandBlock> _blocks;
    private readonly int _spacing;

    /// <summary>The sample without repeats, and its own steps by where they begin there.</summary>
    private readonly List<ScriptStep> _steps = [];
    private readonly Dictionary<int, (ScriptStep Step, int Length)> _sample = [];

    /// <summary>How many of the last steps go on for ever.</summary>
    private readonly int _endless;

    private readonly Dictionary<(int Block, int Step, int Room), Way?> _known = [];

    private ScriptMatch(IReadOnlyList<PlavoCommandBlock> blocks, IReadOnlyList<ScriptStep> sample, float spacing)
    {
        (_blocks, _spacing) = (blocks, (int)spacing);
        foreach (var step in sample)
        {
            var start = _steps.Count;
            _endless = step.Command is Loop.Forever ? step.Inside.Count : 0;
            _steps.AddRange(_endless > 0 ? step.Inside : step.Unroll());
            if (_endless == 0)
                _sample.Add(start, (step, _steps.Count - start));
        }
    }

    /// <summary>The blocks of a line as they are, and those that are missing between them, with how much has to be changed; null when it can't become such a script.</summary>
    public static (int Changes, IReadOnlyList<BlockFit> Fits)? Find(PlavoCommandBlockContainer line, IReadOnlyList<ScriptStep> sample)
    {
        if (line is PlavoCodingSlotContainer)
            return InSlots(line.Places, sample);
        // In a tray there is only so much room; frames grow.
        var room = line is PlavoCodingScriptArea area ? (int)(area.size.X + area.spacing) : int.MaxValue;
        return new ScriptMatch(line.Blocks, sample, line.spacing).From(0, 0, room) is { } way ? (way.Changes, [.. way.Fits]) : null;
    }

    /// <summary>Each place counts for itself.</summary>
    private static (int, IReadOnlyList<BlockFit>) InSlots(IReadOnlyList<PlavoCommandBlock?> places, IReadOnlyList<ScriptStep> sample)
    {
        BlockFit[] fits = [.. places.Select((block, i) =>
        {
            var step = sample.ElementAtOrDefault(i);
            return new BlockFit(block, block is null || block.Command.Equals(step?.Command) ? step : null);
        })];
        return (fits.Sum(static fit => fit.Step is null ? Removal : fit.IsMischosen ? Choice : 0), fits);
    }

    /// <summary>The best that can be made from a block and a step on.</summary>
    private Way? From(int block, int step, int room)
    {
        if (room < 0)
            return null;
        if (block == _blocks.Count && step == AfterLast)
            return Way.Over;
        if (!_known.TryGetValue((block, step, room), out var best))
            _known[(block, step, room)] = best = Ways(block, step, room).OfType<Way>().MinBy(static way => way.Changes);
        return best;
    }

    private int AfterLast => _endless > 0 ? End : _steps.Count;

    /// <summary>All that can be done next. Of equally good ways the first is taken.</summary>
    private IEnumerable<Way?> Ways(int block, int step, int room)
    {
        if (block < _blocks.Count)
        {
            var here = _blocks[block];
            foreach (var (changes, fit, next) in step == AfterLast ? [] : Uses(here, step))
                yield return From(block + 1, next, room - WidthOf(fit.Step!))?.After(changes, fit);
            // A frame can be laid around a single block.
            if (IsRepeat(step, out var around) && here is { IsGiven: false } and not PlavoCommandBlockContainer && new ScriptMatch([here], around.Step.Inside, 0).From(0, 0, int.MaxValue) is { Changes: < Removal } inside)
                yield return From(block + 1, After(step, around.Length), room - WidthOf(around.Step))?.After(Choice, new(null, around.Step, [.. inside.Fits]));
            if (block + 1 < _blocks.Count && IsRepeat(step, out var wanted) && Beside(here, _blocks[block + 1]) is var (frame, loose) && Change(frame, wanted.Step) is { } change
                && new ScriptMatch([loose], wanted.Step.Inside, 0).From(0, 0, int.MaxValue) is { Changes: < Removal } meant)
                yield return From(block + 2, After(step, wanted.Length), room - WidthOf(wanted.Step))?.After(change, new(frame, wanted.Step, [.. meant.Fits]));
            if (!here.IsGiven)
                yield return From(block + 1, step, room)?.After(Removal * (1 + ((here as PlavoCommandBlockContainer)?.Blocks.Count ?? 0)), new(here, null));
        }
        if (step == AfterLast)
            yield break;
        if (IsEndless(step))
        {
            var forEver = ScriptStep.Forever(RoundFrom(step));
            yield return From(block, End, room - WidthOf(forEver))?.After(0, new(null, forEver));
            yield break;
        }
        if (_sample.TryGetValue(step, out var own))
            yield return From(block, After(step, own.Length), room - WidthOf(own.Step))?.After(0, new(null, own.Step));
        yield return From(block, step + 1, room - WidthOf(_steps[step]))?.After(OwnAddition, new(null, _steps[step]));
    }

    /// <summary>An empty frame, and a block beside it that was meant for it.</summary>
    private static (PlavoRepeatCommandBlock Frame, PlavoCommandBlock Loose)? Beside(PlavoCommandBlock first, PlavoCommandBlock second) => (first, second) switch
    {
        (PlavoRepeatCommandBlock { IsEndless: false, Blocks.Count: 0 } frame, { IsGiven: false } loose and not PlavoCommandBlockContainer) => (frame, loose),
        ({ IsGiven: false } loose and not PlavoCommandBlockContainer, PlavoRepeatCommandBlock { IsEndless: false, Blocks.Count: 0 } frame) => (frame, loose),
        _ => null,
    };

    private bool IsRepeat(int step, out (ScriptStep Step, int Length) own) => _sample.TryGetValue(step, out own) && own.Step.Command is Loop.Repeat;

    /// <summary>What a block can be from a step on, and which step comes after it.</summary>
    private IEnumerable<(int Changes, BlockFit Fit, int Next)> Uses(PlavoCommandBlock block, int step)
    {
        if (block is PlavoRepeatCommandBlock frame)
            return frame.IsEndless ? ForEver(frame, step) : Repeats(frame, step);
        var wanted = _steps[step];
        if (!block.Command.Equals(wanted.Command) || Change(block, wanted) is not { } change)
            return [];
        return block is not PlavoCommandBlockContainer body ? [(change, new(block, wanted), After(step, 1))]
            : Find(body, wanted.Inside) is { } inside ? [(change + inside.Changes, new(block, wanted, inside.Fits), After(step, 1))]
            : [];
    }

    private IEnumerable<(int, BlockFit, int)> ForEver(PlavoRepeatCommandBlock frame, int step)
    {
        if (IsEndless(step) && RoundFrom(step) is var round && Find(frame, round) is var (changes, fits))
            yield return (changes, new(frame, ScriptStep.Of(frame.Command, 0, round), fits), End);
    }

    /// <summary>A frame that was given already says how often: it isn't changed so that something beside it may stay.</summary>
    private IEnumerable<(int, BlockFit, int)> Repeats(PlavoRepeatCommandBlock frame, int step)
    {
        var last = _steps.Count - _endless;
        for (var length = 1; step + (length * PlavoRepeatCommandBlock.FewestRounds) <= last; length++)
        {
            ScriptStep[] round = [.. _steps.Skip(step).Take(length)];
            if (Find(frame, round) is not var (changes, fits))
                continue;
            for (var rounds = PlavoRepeatCommandBlock.FewestRounds; rounds <= BlockKind.MostRounds && step + (length * rounds) <= last && Says(round, step + (length * (rounds - 1))); rounds++)
                if (ScriptStep.Repeat(rounds, round) is var whole && Change(frame, whole) is { } change)
                    yield return (changes + (IsOwn(step, rounds, length) ? 0 : Unlike + (frame.IsGiven ? change * Removal : change)), new(frame, whole, fits), After(step, length * rounds));
        }
    }

    /// <summary>An empty frame becomes the one that the child has heard of.</summary>
    private bool IsOwn(int step, int rounds, int length) => IsRepeat(step, out var own) && own.Length == length * rounds && own.Step.Choice == rounds - PlavoRepeatCommandBlock.FewestRounds;

    /// <summary>Whether the same steps stand there once more.</summary>
    private bool Says(ScriptStep[] round, int step) => round.Zip(_steps.Skip(step)).All(static pair => pair.First.Command.Equals(pair.Second.Command) && pair.First.Choice == pair.Second.Choice);

    /// <summary>How much it takes to choose what a step needs; null where nothing can be chosen.</summary>
    private static int? Change(PlavoCommandBlock block, ScriptStep step) =>
        block is not ISelectableCommandBlock choice || choice.SelectedNumber == step.Choice ? 0 : choice.ClickArea.Enabled ? Choice : null;

    private bool IsEndless(int step) => step >= _steps.Count - _endless;

    /// <summary>What goes on for ever may begin anywhere.</summary>
    private ScriptStep[] RoundFrom(int step) => [.. _steps[step..], .. _steps[(_steps.Count - _endless)..step]];

    private int After(int step, int length) => _endless > 0 && step + length == _steps.Count ? _steps.Count - _endless : step + length;

    /// <summary>The room that a step takes in the line, with the gap behind it.</summary>
    private int WidthOf(ScriptStep step)
    {
        var inside = (int)((Math.Max(1, step.Inside.Count) * (BlockPictures.TileSize + BlockPictures.Spacing)) - BlockPictures.Spacing);
        return _spacing + (step.Command is Loop || step.Inside.Count > 0 ? (int)(BlockPictures.NarrowEdge + BlockPictures.WideEdge) + inside : (int)BlockPictures.TileSize);
    }

    /// <summary>What becomes of the blocks from one on.</summary>
    private sealed record Way(int Changes, BlockFit? First, Way? Rest)
    {
        public static Way Over { get; } = new(0, null, null);

        public IEnumerable<BlockFit> Fits
        {
            get
            {
                for (var way = this; way.First is { } first; way = way.Rest!)
                    yield return first;
            }
        }

        public Way After(int changes, BlockFit fit) => new(Changes + changes, fit, this);
    }
}

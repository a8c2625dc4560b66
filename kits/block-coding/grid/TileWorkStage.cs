using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;

/// <summary>
/// Somebody goes over tiles, and has something to do on some of them: to mend a coral, to dig for dust. Every command that isn't a direction is work;
/// where it is needed the answer tells.
/// </summary>
public abstract class TileWorkStage : TileWalkStage
{
    private readonly HashSet<int> _done = [], _forgotten = [];
    private string _reason = "";
    private int _tile;

    /// <summary>Whether somebody goes on past a tile with something to do, and tells only at the end of its way.</summary>
    public bool goesPast;

    /// <summary>Whether somebody may also work where that is done already. It changes nothing then.</summary>
    public bool worksTwice;

    /// <summary>Whether the arrows end where there is something to do.</summary>
    public bool showsOnlyUpToWork;

    /// <summary>The tiles on which there is something to do, counted from 0, the first one.</summary>
    public IReadOnlyList<int> Spots => field ??= [.. SpotsOf(answer)];

    protected override bool IsSolved => base.IsSolved && _reason.Length == 0 && _done.Count == Spots.Count;

    protected override string WhyNot => _reason.Length > 0 ? _reason : _forgotten.Count > 0 || Fault == WalkFault.None ? Coding_SoundKey.SpotForgotten : base.WhyNot;

    private protected override IEnumerable<Direction> ShownWay =>
        showsOnlyUpToWork ? CommandsUpToGap.Select(static block => block.Command).TakeWhile(static command => command is Direction).Cast<Direction>() : base.ShownWay;

    private bool IsNeeded => Spots.Contains(_tile) && !_done.Contains(_tile);

    /// <summary>Somebody works on a tile. Meanwhile the block is at work.</summary>
    /// <param name="isNeeded">Whether there is something to do.</param>
    protected abstract Task Work(PlavoCommandBlock block, int tile, bool isNeeded, CancellationToken run);

    protected override Task GoTo(int tile, CancellationToken run)
    {
        _tile = tile;
        return base.GoTo(tile, run);
    }

    protected override void ResetStage()
    {
        base.ResetStage();
        _done.Clear();
        _forgotten.Clear();
        (_tile, _reason) = (0, "");
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var (tile, isNeeded) = (_tile, IsNeeded);
        if (block.Command is Direction)
        {
            var goesOn = await base.PlayCommand(block, isLast, run);
            if (isNeeded && goesOn)
                _forgotten.Add(tile);
            if (_forgotten.Count > 0 && !goesPast)
                _reason = Coding_SoundKey.SpotForgotten;
        }
        else
        {
            isNeeded |= worksTwice && Spots.Contains(tile);
            await Work(block, tile, isNeeded, run);
            if (!isNeeded)
                _reason = Coding_SoundKey.NothingToDo;
            else
                _done.Add(tile);
            // Whoever may go back makes up for it.
            _forgotten.Remove(tile);
        }
        return Fault == WalkFault.None && _reason.Length == 0;
    }

    private static IEnumerable<int> SpotsOf(IReadOnlyList<ScriptStep> answer)
    {
        var tile = 0;
        foreach (var command in answer.WriteOut())
            if (command is Direction)
                tile++;
            else
                yield return tile;
    }
}

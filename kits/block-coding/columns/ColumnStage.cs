using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.Columns;

/// <summary>
/// Somebody moves to the left and to the right over columns, and lets pieces fall until all columns are full. Every command that isn't a direction
/// lets one fall. Behind the last gap a piece finds no room; steps do no harm there, unless the lecture counts them.
/// </summary>
public abstract class ColumnStage : CodingTaskStage
{
    private const float BumpSeconds = 0.5f, DropSeconds = 1.5f, FallSeconds = 0.35f, BackSeconds = 0.6f;

    private int _column;
    private bool _isOnTheMove;

    public PieceColumns columns = null!;

    /// <summary>Who lets the pieces fall, and where they come out, seen from its middle.</summary>
    public Node mover = null!;
    public Vector2 mouth;

    /// <summary>The column over which it begins, from 0.</summary>
    public int start;

    /// <summary>Whether steps behind the last gap are too many: where the child shall find out how many there have to be.</summary>
    public bool countsAll;

    /// <summary>The keys of what is heard when it sets out, and when there is no room for it or for a piece.</summary>
    public string moving = "", stumble = "";

    protected ColumnStage() => advice = Coding_SoundKey.CountTheGaps;

    /// <summary>How long it takes from one column to the next.</summary>
    protected virtual float StepSeconds => 1;

    /// <summary>Why the last run has failed.</summary>
    protected ColumnFault Fault { get; private set; }

    /// <summary>Whether this run has filled the column over which it has ended.</summary>
    protected bool HasFilledColumn => columns.HasGrown(_column);

    protected override bool IsSolved => columns.Gaps == 0 && Fault == ColumnFault.None;

    /// <summary>Columns can be filled in any order: the child's own way goes on from as far as it leads.</summary>
    protected override IEnumerable<IReadOnlyList<ScriptStep>> RightScripts
    {
        get
        {
            yield return answer;
            var drop = answer.WriteOut().First(static command => command is not Direction);
            var way = new ColumnWay(columns.heights, columns.rows, start, countsAll);
            _ = Commands.Take(Many).All(block => way.Take(block.Command));
            way.FillUp(drop);
            if (way.Script.All(step => codingController.BlockPanel.Offers(step.Command)))
                yield return way.Script;
        }
    }

    /// <summary>The key of the reason for a <see cref="Fault"/>. A lecture whose own list has one of these has a line of its own.</summary>
    protected virtual string WhyNot => Fault switch
    {
        ColumnFault.OverTheEdge => Coding_SoundKey.OverTheEdge,
        ColumnFault.ColumnFull => Coding_SoundKey.ColumnFull,
        ColumnFault.TooFar => Coding_SoundKey.OneStepTooMany,
        _ => columns.Gaps == 1 ? Coding_SoundKey.OneGapLeft : Coding_SoundKey.GapsLeft,
    };

    /// <summary>A new piece, as large as a cell.</summary>
    protected abstract Node MakePiece();

    /// <summary>What the mover does before a piece comes out.</summary>
    protected abstract Task Release(CancellationToken run);

    /// <summary>A piece has come to lie in its column.</summary>
    protected abstract void Land(Node piece);

    /// <summary>A piece finds no room; after that it is gone.</summary>
    protected virtual Task Overflow(Node piece, CancellationToken run)
    {
        SoundLoader.PlaySfxFromKey(stumble);
        Vanish(piece);
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        columns.Fill(MakePiece);
        _column = start;
        mover.Position = Over(start);
    }

    protected override async Task Run()
    {
        BeginTask(task);
        await ShowPanel();
        BeginBuilding();
    }

    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        (Fault, _isOnTheMove) = (ColumnFault.None, false);
        await base.PlayCommandsRoutine(run);
        if (Fault == ColumnFault.None && !IsSolved)
            Fault = ColumnFault.GapsLeft;
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        if (block.Command is Direction direction)
            await Step(block, direction == Direction.Left ? -1 : 1, run);
        else
            await Drop(block, run);
        return Fault == ColumnFault.None;
    }

    protected override Task Fail() => WrongNumber is { } number ? Explain(number, knowsWay: true) : Explain(WhyNot);

    /// <summary>What fell in this run goes up in smoke, and the mover goes back to where it began.</summary>
    protected override async Task StartOver()
    {
        foreach (var piece in columns.Empty())
            Vanish(piece);
        _column = start;
        await mover.MoveTo(Over(start), BackSeconds).Ease(Ease.InOutQuad).Finished(Visit);
    }

    private Vector3 Over(int column) => mover.Position with { X = columns.NextPlace(column).X };

    private async Task Step(PlavoCommandBlock block, int step, CancellationToken run)
    {
        // Several steps make one way.
        if (!_isOnTheMove)
            SoundLoader.PlaySfxFromKey(moving);
        _isOnTheMove = true;
        var (next, isTooFar) = (_column + step, countsAll && IsSolved);
        if (!isTooFar && next >= 0 && next < columns.heights.Count)
        {
            _column = next;
            await Task.WhenAll(EnterCommandBlock(block, StepSeconds, run), mover.MoveTo(Over(next), StepSeconds).Ease(Ease.Linear).Finished(run));
            return;
        }
        Fault = isTooFar ? ColumnFault.TooFar : ColumnFault.OverTheEdge;
        await Task.WhenAll(EnterCommandBlock(block, StepSeconds, run), Bump(step, run));
    }

    /// <summary>It gets half a step far, and has to go back.</summary>
    private async Task Bump(int step, CancellationToken run)
    {
        var edge = mover.Position + new Vector3(step * columns.cell.X / 2, 0, 0);
        await mover.MoveTo(edge, BumpSeconds).Ease(Ease.Linear).Finished(run);
        SoundLoader.PlaySfxFromKey(stumble);
        await mover.MoveTo(Over(_column), BumpSeconds).Finished(run);
    }

    private Task Drop(PlavoCommandBlock block, CancellationToken run)
    {
        _isOnTheMove = false;
        return Task.WhenAll(EnterCommandBlock(block, DropSeconds, run), LetFall(run));
    }

    private async Task LetFall(CancellationToken run)
    {
        await Release(run);
        var piece = MakePiece();
        piece.Position = mover.Position + new Vector3(mouth, 0);
        await piece.MoveTo(columns.NextPlace(_column), FallSeconds).Ease(Ease.InQuad).Finished(run);
        if (columns.HasRoom(_column))
        {
            columns.Add(_column, piece);
            Land(piece);
        }
        else
        {
            Fault = ColumnFault.ColumnFull;
            await Overflow(piece, run);
        }
    }

    private void Vanish(Node piece)
    {
        blockDestroyParticlePool!.PlayParticle(piece.Position);
        piece.Destroy();
    }
}

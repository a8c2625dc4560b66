using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.Columns;

/// <summary>Fills columns in the head, step by step, without anybody seeing it.</summary>
internal sealed class ColumnWay(IEnumerable<int> heights, int rows, int start, bool countsAll)
{
    private readonly int[] _gaps = [.. heights.Select(height => rows - height)];
    private int _column = start;

    /// <summary>All that was done.</summary>
    public List<ScriptStep> Script { get; } = [];

    /// <summary>Does what a command says. False, and nothing has happened, when that can't be done.</summary>
    public bool Take(Enum command)
    {
        if (countsAll && _gaps.Sum() == 0)
            return false;
        var next = _column + command switch { Direction.Left => -1, Direction.Right => 1, _ => 0 };
        if (next < 0 || next >= _gaps.Length || (command is not Direction && _gaps[next] == 0))
            return false;
        if (command is not Direction)
            _gaps[next]--;
        _column = next;
        Script.Add(command);
        return true;
    }

    /// <summary>Fills all that is left, the nearest column first.</summary>
    public void FillUp(Enum drop)
    {
        while (_gaps.Sum() > 0)
        {
            var nearest = Enumerable.Range(0, _gaps.Length).Where(column => _gaps[column] > 0).MinBy(column => Math.Abs(column - _column));
            Take(nearest == _column ? drop : nearest < _column ? Direction.Left : Direction.Right);
        }
    }
}

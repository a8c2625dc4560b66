namespace Tovana.SchoolDebug.Looks;

/// <summary>Follows one quantity in the cells of a picture, and tells where it has changed to and fro more than three times within a second.</summary>
/// <param name="least">A smaller change isn't noticed.</param>
/// <param name="rate">Pictures a second.</param>
internal sealed class Flicker(int cells, float least, int rate)
{
    /// <summary>A flash is a change and its return: the seventh change begins the fourth flash.</summary>
    private const int Changes = 7;

    private readonly Cell[] _cells = new Cell[cells];
    private readonly int[] _times = new int[cells * Changes];
    private int _now;

    /// <summary>How much of the picture flashes too often now.</summary>
    public float Share
    {
        get
        {
            var count = 0;
            for (var i = 0; i < _cells.Length; i++)
                // The oldest of so many changes is overwritten next.
                if (_cells[i].Changes >= Changes && _now - _times[(i * Changes) + (_cells[i].Changes % Changes)] < rate)
                    count++;
            return count / (float)_cells.Length;
        }
    }

    /// <summary>Takes the next picture, cell by cell.</summary>
    /// <param name="counts">A change counts when one of its two ends does.</param>
    public void Follow(ReadOnlySpan<float> values, ReadOnlySpan<bool> counts)
    {
        _now++;
        for (var i = 0; i < values.Length; i++)
        {
            ref var cell = ref _cells[i];
            var change = values[i] - cell.Last;
            var goesOn = _now == 1 || (cell.Way != 0 && change * cell.Way >= 0);
            if (!goesOn && MathF.Abs(change) < least)
                continue;
            if (!goesOn)
            {
                cell.Way = MathF.Sign(change);
                if (counts[i] || cell.Counts)
                    _times[(i * Changes) + (cell.Changes++ % Changes)] = _now;
            }
            (cell.Last, cell.Counts) = (values[i], counts[i]);
        }
    }

    private struct Cell
    {
        /// <summary>The turning point of the last change, which moves on while it lasts.</summary>
        public float Last;
        public bool Counts;
        public int Way;
        public int Changes;
    }
}

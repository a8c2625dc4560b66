using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests;

/// <summary>
/// Finds the lectures that something keeps in memory though their child is home. Everybody waits while memory is searched, so that is done for
/// several at once; their games live as long.
/// </summary>
internal sealed class Leftovers
{
    private const int GamesInMemory = 16;

    private readonly List<LectureRun> _played = [];
    private readonly List<string> _found = [];

    public void Add(LectureRun run)
    {
        lock (_played)
        {
            _played.Add(run);
            if (_played.Count >= GamesInMemory)
                Search();
        }
    }

    /// <summary>The codes of those that were left.</summary>
    public IReadOnlyList<string> Find()
    {
        lock (_played)
            Search();
        return _found;
    }

    private void Search()
    {
        _found.AddRange(LectureRun.FindKept(_played));
        _played.ForEach(static run => run.Dispose());
        _played.Clear();
    }
}

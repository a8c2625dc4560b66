namespace Tovana.Modules.Ulvi.Contents;

/// <summary>Counts the pieces below its node that find their places, and tells whoever waits for them. Before that and after it nothing can be touched.</summary>
public sealed class UlviScheduler : Component
{
    private UlviIScheduler? _listener;
    private double _lockedUntil;
    private int _totalCount, _completedCount, _settledCount;

    /// <summary>Whether somebody waits for the pieces.</summary>
    public bool isPlaying => _listener is not null && _completedCount < _totalCount;

    internal bool IsOpen => isPlaying && Game.Clock.Time >= _lockedUntil;

    public int GetCompleteCount() => _completedCount;

    /// <summary>Opens the pieces to the child until all have found their places and lie there.</summary>
    public async Task WaitForCompleteAll(UlviIScheduler iScheduler)
    {
        (_listener, _completedCount, _settledCount, _lockedUntil) = (iScheduler, 0, 0, 0);
        _totalCount = Node.FindAll<UlviObject>().Count(static piece => piece.dropCouple is not null);
        await Wait.Until(() => _settledCount >= _totalCount, Lifetime.Token);
        _listener = null;
    }

    internal void Lock(float seconds) => _lockedUntil = Math.Max(_lockedUntil, Game.Clock.Time + seconds);

    internal void TellBegin(UlviObject piece, bool isDrag) => _listener?.OnInteractionBegin(piece.Node, piece.dropCouple?.Node, isDrag);

    internal void TellEnd(UlviObject piece, bool isDrag) => _listener?.OnInteractionEnded(piece.Node, piece.dropCouple?.Node, isDrag);

    internal void TellComplete(UlviObject piece) =>
        _listener?.OnComplete(piece.Node, piece.dropCouple?.Node, ++_completedCount, _completedCount >= _totalCount);

    internal void TellSettled(UlviObject piece)
    {
        _settledCount++;
        _listener?.OnCompleteMoveEnded(piece.Node, piece.dropCouple?.Node, _completedCount, _completedCount >= _totalCount);
    }

    internal void TellWrong(UlviObject piece) => _listener?.OnWrong(piece.Node);
}

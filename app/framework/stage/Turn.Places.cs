using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>A turn in which pieces are brought to their places. What the child lets go beside them glides home.</content>
internal sealed partial class Turn
{
    private CancellationTokenSource _untilNext = new();
    private Task _told = Task.CompletedTask;

    /// <summary>What is to be filled. The places know by themselves what belongs there.</summary>
    public IReadOnlyList<DropPlace> places = [];

    /// <summary>What is seen and said of a piece that has found its place. The child goes on meanwhile, and its next answer cuts it off.</summary>
    public Func<Drop, Task> placed = static _ => Task.CompletedTask;

    /// <summary>The key of why a piece doesn't belong where it was brought.</summary>
    public Func<Drop, string> whyNotThere = static _ => "";

    /// <summary>Whether all that belongs somewhere is there.</summary>
    private bool IsAllThere => !Game.Scenes.FindAll<LoosePiece>(Among.Active).Any(piece => piece.Place is null && places.Any(place => place.IsFree && place.Wants(piece)));

    private void ListenToPlaces()
    {
        foreach (var place in places)
        {
            place.Received += Judge;
            _listening.Add(Disposable.Create(() => place.Received -= Judge));
        }
        if (places.Count == 0)
            return;
        foreach (var piece in _stage.Node.FindAll<LoosePiece>())
        {
            piece.Dropped += JudgeBeside;
            _listening.Add(Disposable.Create(() => piece.Dropped -= JudgeBeside));
        }
    }

    /// <summary>Where a stage counts it, it is a mistake, too, to let go of something beside all places.</summary>
    private void JudgeBeside(Drop drop)
    {
        if (drop.Place is null && _stage.Interact!.CountsSlips)
            Judge(drop);
    }

    private void Judge(Drop drop)
    {
        _untilNext.Cancel();
        SoundLoader.StopNarration();
        TouchSound.With(() =>
        {
            if (drop.IsRight)
                Take(drop);
            else
                Refuse(drop.Piece.Node, () => drop.Place is null ? "" : whyNotThere(drop));
        });
    }

    private void Take(Drop drop)
    {
        _stage.Hit();
        var isLast = IsAllThere;
        if (isLast)
            _stage.CloseTurn();
        _untilNext = CancellationTokenSource.CreateLinkedTokenSource(_left);
        _told = _stage.PlayUntil(() => placed(drop), _untilNext.Token);
        (isLast ? End(drop.Piece.Node) : _told).Forget();
    }

    private async Task End(Node last)
    {
        await _told;
        _end.TrySetResult(last);
    }
}

namespace Tovana.Contents.Math.MM526.Scripts;

/// <summary>The child touches what shines, in any order, and hears something about each.</summary>
public abstract class MM526_Stage : AskingStage, IKnowsNextMoves
{
    /// <summary>Whose week it is.</summary>
    public SkeletonRenderer friend = null!;

    /// <summary>What is touched, in the order in which it is told.</summary>
    public List<DaySpot> quizItemObjList = [];

    private readonly List<DaySpot> _open = [];

    /// <summary>What all stages share.</summary>
    protected MM526_ShareData sd => (MM526_ShareData)shareData!;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? _open.Select(static spot => new Move.Tap(spot.Node)) : [];

    /// <summary>The stage's course, to its end.</summary>
    protected abstract override Task Run();

    /// <summary>Asks the child to touch these, and ends when all of them have been told about.</summary>
    protected async Task TouchAll(string question, List<DaySpot> spots, Func<int, Task> tell)
    {
        DaySpot? touched = null;
        foreach (var spot in spots)
        {
            spot.Shines = true;
            WhenTapped(spot.Node, () => touched = Take(spot)).ClickPredicate += (_, _) => _open.Contains(spot);
        }
        task = question;
        await Say(question);
        _open.AddRange(spots);
        while (_open.Count > 0)
        {
            OpenTurn();
            await Wait.While(() => touched is null, Visit);
            var index = spots.IndexOf(touched!);
            touched = null;
            await tell(index);
        }
    }

    /// <summary>Something to celebrate.</summary>
    protected Task Cheer()
    {
        friend.State.Set(0, "clear", loop: true);
        sd.stageClearParticle.PlayOnce(friend.Node.Position + new Vector3(0, 300, 0));
        return Say(MM526_SoundKey.stageClear);
    }

    /// <summary>The same, and the stage is over.</summary>
    protected async Task Celebrate()
    {
        await Cheer();
        CompleteStage();
    }

    private DaySpot Take(DaySpot spot)
    {
        CloseTurn();
        Hit();
        _open.Remove(spot);
        spot.Shines = false;
        SoundLoader.PlaySfxFromKey(MM526_SoundKey.success);
        sd.successParticle.PlayOnce(spot.Node.Position);
        return spot;
    }
}

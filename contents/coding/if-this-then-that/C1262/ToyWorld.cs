namespace Tovana.Contents.Coding.C1262;

/// <summary>Toys come one after the other. A tap lets one go, and whatever nobody taps goes by itself.</summary>
public abstract class ToyWorld : ColorWorld, IKnowsNextMoves
{
    private const float PlaySeconds = 8, ShortestPause = 0.5f, LongestPause = 2, PopSeconds = 0.25f;

    private readonly List<Node> _toys = [];

    protected IReadOnlyList<Node> Toys => _toys;

    protected virtual float TouchSize => 150;

    /// <summary>Where the middle of what one sees is, seen from its place.</summary>
    protected virtual Vector2 TouchMiddle => default;

    /// <summary>How long each of them stays, about, if nobody taps it.</summary>
    protected virtual float Stays => 3;

    protected override float Lasts => PlaySeconds + Stays;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact.Above(Node) is { CanInteractAndNotInteracting: true }
        ? _toys.Where(IsInSight)
            // Others may lie behind it.
            .OrderBy(static toy => toy.Get<Renderer>()!.SortingOrder).TakeLast(1).Select(static toy => new Move.Tap(toy)) : [];

    protected override async Task Happen(CancellationToken token)
    {
        for (var end = Game.Clock.Time + PlaySeconds; Game.Clock.Time < end;)
        {
            var toy = Make();
            toy.Area(new(TouchSize), TouchMiddle);
            WhenTapped(toy, _ => Answer(toy));
            _toys.Add(toy);
            await Wait.Seconds(Game.Random.Range(ShortestPause, LongestPause), token);
        }
        await Wait.While(() => _toys.Count > 0, token);
    }

    /// <summary>Lets a new one come.</summary>
    protected abstract Node Make();

    /// <summary>What a tap does to it.</summary>
    protected virtual void Answer(Node toy)
    {
        SoundLoader.PlaySfxFromKey(C1262_SoundKey.c0262_01_waterpop);
        Remove(toy);
    }

    /// <summary>Nobody plays with it any more.</summary>
    protected void Forget(Node toy) => _toys.Remove(toy);

    /// <summary>It goes, quickly.</summary>
    protected void Remove(Node toy)
    {
        Forget(toy);
        toy.ScaleTo(0, PopSeconds).Ease(Ease.InBack).OnComplete(toy.Destroy);
    }
}

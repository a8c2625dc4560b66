namespace Tovana.Contents.Exp.E0161;

/// <summary>The feather: it tickles papa bear's belly, and his nose.</summary>
public sealed class E0161_1_Direction_1 : E0161_1_DirectionBase
{
    private const float Reach = 150, Seconds = 8, BetweenGiggles = 1.6f, Flutter = 14;

    /// <summary>It stays before the grass at the edges, where it can be seen.</summary>
    private static readonly Rect s_room = Rect.Around(default, new(1300, 800));

    private DragObject _feather = null!;
    private double _first = double.MaxValue, _lastGiggle;
    private string _spot = "";

    public override string Task => E0161_SoundKey.bi_2;
    public override string Comment => E0161_SoundKey.green_03;
    public override float SeenAlone => 0.3f;

    /// <summary>Where papa is ticklish, and what is heard of him there.</summary>
    private IReadOnlyList<(Vector3 Place, string Sound)> Spots
    {
        get
        {
            var papa = bearAnim.Bounds;
            return
            [
                (new(papa.Center.X, papa.Bottom + (papa.Height * 0.3f), 0), E0161_SoundKey.bear_2),
                (new(papa.Center.X, papa.Bottom + (papa.Height * 0.62f), 0), E0161_SoundKey.bear_3),
            ];
        }
    }

    /// <summary>It goes on for a while, however long the child tickles.</summary>
    public override Task StartDirection(CancellationToken token) => Wait.Until(() => Game.Clock.Time >= _first + Seconds, token);

    /// <summary>To the spot that is further away.</summary>
    public override IEnumerable<Move> NextMoves() => [new Move.Drag(Node, () => Spots.MaxBy(spot => Vector3.Distance(spot.Place, Node.Position)).Place)];

    protected override void OnCreate()
    {
        _feather = Node.Add<DragObject>();
        _feather.Within = s_room;
        _feather.BeginDragPredicate += (_, _) => Gate.CanInteract;
        _feather.OnBeginDragEvent += (_, _) =>
        {
            Gate.AddInteractionCount();
            Node.PunchTurn(Flutter);
        };
        _feather.OnEndDragEvent += (_, _) => Gate.RemoveInteractionCount();
        _feather.OnDragEvent += (_, _) => Tickle();
    }

    /// <summary>He stirs and laughs or sneezes whenever the feather comes to another spot, and as soon as he has done with the last time.</summary>
    private void Tickle()
    {
        var now = Game.Clock.Time;
        var (place, sound) = Spots.MinBy(spot => Vector3.Distance(spot.Place, Node.Position));
        if (Vector3.Distance(Node.Position, place) > Reach)
        {
            _spot = "";
            return;
        }
        if (sound == _spot && now < _lastGiggle + BetweenGiggles)
            return;
        // Whoever has found out how it tickles needs no help any more.
        if (now < _first)
            Node.FindAbove<StageBase>()!.NoReactionGuide!.StopDelayGuide();
        (_first, _lastGiggle, _spot) = (Math.Min(_first, now), now, sound);
        SoundLoader.PlaySfxFromKey(E0161_SoundKey.tickle);
        Node.PunchTurn(Flutter);
        if (sound == E0161_SoundKey.bear_3)
            bearAnim.Node.PunchScale(0.1f, 0.6f);
        else
            bearAnim.Node.PunchTurn(4);
        SoundLoader.PlaySfxFromKey(sound);
        bearAnim.State.Set(0, "sleep_giggle");
        bearAnim.State.Add(0, "sleep", loop: true);
    }
}

using Tovana.Contents.Exp.E0161.Scripts;

namespace Tovana.Contents.Exp.E0161;

/// <summary>The feather tickles papa bear.</summary>
public sealed class E0161_1_Direction_1 : E0161_1_DirectionBase
{
    private const float Reach = 230, Seconds = 8, BetweenGiggles = 1.6f;

    private DragObject _feather = null!;
    private double _first = double.MaxValue, _last;

    public override string Task => E0161_SoundKey.bi_2;
    public override string Comment => E0161_SoundKey.green_03;

    private Vector3 Belly => new(bearAnim.Bounds.Center, 0);

    /// <summary>It goes on for a while, however long the child tickles.</summary>
    public override Task StartDirection(CancellationToken token) => Wait.Until(() => Game.Clock.Time >= _first + Seconds, token);

    public override IEnumerable<Move> NextMoves() => [new Move.Drag(Node, () => Belly + (Vector3.UnitX * (Node.Position.X > Belly.X ? -90 : 90)))];

    protected override void OnCreate()
    {
        _feather = Node.Add<DragObject>();
        _feather.BeginDragPredicate += (_, _) => Gate.CanInteract;
        _feather.OnBeginDragEvent += (_, _) => Gate.AddInteractionCount();
        _feather.OnEndDragEvent += (_, _) => Gate.RemoveInteractionCount();
        _feather.OnDragEvent += (_, _) => Tickle();
    }

    private void Tickle()
    {
        var now = Game.Clock.Time;
        if (Vector3.Distance(Node.Position, Belly) > Reach || now < _last + BetweenGiggles)
            return;
        (_first, _last) = (Math.Min(_first, now), now);
        SoundLoader.PlaySfxFromKey(E0161_SoundKey.tickle);
        Stir("smile");
        bearAnim.Node.PunchTurn(4);
    }
}

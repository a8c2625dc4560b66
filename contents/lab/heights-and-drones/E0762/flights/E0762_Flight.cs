namespace Tovana.Contents.Exp.E0762;

/// <summary>The child flies the drone through rings, with arrows that it holds.</summary>
public abstract class E0762_Flight : StageBase, IKnowsNextMoves
{
    private const float ComeSeconds = 1, RingSeconds = 0.2f, ArrowSeconds = 0.4f, GlideSeconds = 0.8f, Reach = 100, Speed = 420, Flutter = 25, Gusts = 40;

    private static readonly Vector2 s_way = new(1300, 0);

    /// <summary>How far the drone has flown since the last picture, and where it was then.</summary>
    private Vector3 _step, _place;

    private Tween? _glide;

    public SkeletonRenderer miniAnim = null!;
    public Node dron = null!;
    public SteerArrows remote = null!;

    /// <summary>In the order in which they are best passed.</summary>
    public IReadOnlyList<E0762_3_Ring> rings = [];
    public ParticleSystem ringEffect = null!, clearEffect = null!;

    /// <summary>The window out of which Vezo speaks.</summary>
    protected Node Guide => miniAnim.Node.Parent!;

    /// <summary>Those that are there, and through which it hasn't flown yet.</summary>
    protected IEnumerable<E0762_3_Ring> Left => rings.Where(static ring => ring.IsOpen);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is { CanInteractAndNotInteracting: true } && Left.FirstOrDefault() is { } next ? [remote.MoveTo(next.Node.Position.AsVector2())] : [];

    /// <summary>It comes flying from the left.</summary>
    protected Task Come() => dron.MoveBy(s_way, ComeSeconds).Ease(Ease.OutQuad).Finished(Visit);

    /// <summary>One ring after the other appears, and the arrows with the first ones.</summary>
    protected async Task Show(IEnumerable<E0762_3_Ring> some)
    {
        if (!remote.Node.IsSwitchedOn)
            Exp_TweenAni.ObjectShowTween(remote.Node);
        foreach (var ring in some)
        {
            ring.Appear();
            await Pause(RingSeconds);
        }
    }

    /// <summary>Ends when all that are there are passed.</summary>
    protected async Task Fly()
    {
        await Wait.While(() => Left.Any(), Visit);
        miniAnim.State.PlayOnce("correct");
    }

    /// <summary>The drone glides on through the last ring of all, and the arrows go.</summary>
    protected void EndFlight()
    {
        // It slows down evenly, so it comes half as far as it would at its speed.
        var (area, to) = (remote.area, dron.Position + (_step / Game.Clock.Step * GlideSeconds / 2));
        CloseTurn();
        SoundLoader.PlaySfxFromKey(E0762_SoundKey.clear);
        clearEffect.PlayOnce(dron.Position);
        _glide = dron.MoveTo(Vector2.Clamp(to.AsVector2(), new(area.Left, area.Bottom), new(area.Right, area.Top)), GlideSeconds).Ease(Ease.OutQuad);
        remote.Node.ExFadeActive(false, ArrowSeconds);
    }

    /// <summary>The drone flies by itself, instead of gliding out.</summary>
    protected Task FlyOnTo(Vector3 place, float seconds)
    {
        _glide?.Kill();
        return dron.MoveTo(place.AsVector2(), seconds).Ease(Ease.InOutQuad).Finished(Visit);
    }

    protected override void OnCreate()
    {
        dron.Position -= new Vector3(s_way, 0);
        remote.Node.IsSwitchedOn = false;
    }

    protected override void OnUpdate()
    {
        (_step, _place) = (dron.Position - _place, dron.Position);
        // The air is never quite still.
        remote.speed = Speed + (Flutter * MathF.Sin((float)Game.Clock.Time * Gusts));
        foreach (var ring in Left.Where(ring => Vector3.Distance(ring.Node.Position, dron.Position) < Reach).ToArray())
        {
            Hit();
            ring.Pass();
            ringEffect.PlayOnce(ring.Node.Position);
            SoundLoader.PlaySfxFromKey(E0762_SoundKey.smalldown);
        }
    }
}

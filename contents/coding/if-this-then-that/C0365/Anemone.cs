namespace Tovana.Contents.Coding.C0365;

/// <summary>A sea anemone that opens in the light. A fish comes out, and swims away.</summary>
public sealed class Anemone : WayThing
{
    private const float ScanSeconds = 1.1f, OpenSeconds = 0.4f, RiseSeconds = 0.8f, Rise = 110, SwimSeconds = 4, FarLeft = -1300, FishHeight = 84, Height = 165;

    private Node _closed = null!, _open = null!;
    private SkeletonRenderer _fish = null!;
    private ParticleSystem _shine = null!;
    private Vector3 _home;
    private bool _blooms;

    public override (Enum Condition, Enum Tool) Needs => (C0365ObjectType.Creature, C0365CommandType.Scan);

    public static Anemone Add(Node parent, string fish, Color color, Vector2 at)
    {
        var node = new Node("anemone", parent) { LocalPosition = new(at, 0) };
        return node.Add<Anemone>(own =>
        {
            own._closed = node.Picture(SeaPictures.Anemone(color, isOpen: false), new(0, 68), Height, order: 12).Node;
            own._open = node.Picture(SeaPictures.Anemone(color, isOpen: true), new(0, 68), Height, order: 12).Node;
            own._fish = node.Figure(Animals.Get(fish), new(0, 40), order: 11, height: FishHeight);
            own._shine = node.Effect(Particles.Twinkle);
        });
    }

    public override async Task Yield(CancellationToken run)
    {
        await Wait.Seconds(ScanSeconds, run);
        (_closed.IsSwitchedOn, _open.IsSwitchedOn, _fish.Node.IsSwitchedOn) = (false, true, true);
        _open.ScaleTo(1, OpenSeconds).From(new(0.7f)).Ease(Ease.OutBack);
        SoundLoader.PlaySfxFromKey(C0365_SoundKey.PawnCorrect);
        _shine.PlayOnce(_open.Position);
        await _fish.Node.MoveBy(new(0, Rise), RiseSeconds).Finished(run);
        _fish.Go(_fish.Node.Position with { X = FarLeft }, Gait.Swim, Lifetime.Token, SwimSeconds, isHeard: false).Forget();
    }

    public override void Renew()
    {
        Game.Tweens.Kill(_fish.Node);
        _fish.Node.LocalPosition = _home;
        (_closed.IsSwitchedOn, _open.IsSwitchedOn, _fish.Node.IsSwitchedOn) = (true, false, false);
    }

    /// <summary>It is open, and its fish is out.</summary>
    public void Bloom() => _blooms = true;

    protected override void OnCreate()
    {
        _home = _fish.Node.LocalPosition;
        Renew();
        if (_blooms)
            (_closed.IsSwitchedOn, _open.IsSwitchedOn) = (false, true);
    }
}

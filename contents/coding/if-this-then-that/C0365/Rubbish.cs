namespace Tovana.Contents.Coding.C0365;

/// <summary>A can, a bottle, a boot or a tyre. The claw pulls it into the submarine.</summary>
public sealed class Rubbish : WayThing
{
    private const float GrabSeconds = 1, LiftSeconds = 0.8f, FadeSeconds = 1, Hull = 45;

    private Node _thing = null!;
    private ParticleSystem _shine = null!;
    private Vector3 _home;

    public override (Enum Condition, Enum Tool) Needs => (C0365ObjectType.Garbage, C0365CommandType.Grab);

    public static Rubbish Add(Node parent, Picture look, Vector2 at)
    {
        var node = new Node("rubbish", parent) { LocalPosition = new(at, 0) };
        return node.Add<Rubbish>(own => (own._thing, own._shine) = (node.Picture(look, new(0, 52), 122, order: 12).Node, node.Effect(Particles.Twinkle)));
    }

    public override async Task Yield(CancellationToken run)
    {
        await Wait.Seconds(GrabSeconds, run);
        await _thing.MoveBy(new(0, Submarine.Depth + Hull), LiftSeconds).Ease(Ease.InOutSine).Finished(run);
        _thing.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(C0365_SoundKey.PawnCorrect);
        _shine.PlayOnce(Node.Position + _home);
    }

    public override void Renew()
    {
        Game.Tweens.Kill(_thing);
        _thing.LocalPosition = _home;
        if (!_thing.IsSwitchedOn)
            _thing.ExFadeActive(true, FadeSeconds);
    }

    protected override void OnCreate() => _home = _thing.LocalPosition;
}

namespace Tovana.Modules.Pabbo;

/// <summary>A sound without an end that is the louder, the nearer somebody comes: a waterfall, a fair.</summary>
public sealed class PabboAudioDistance : Component
{
    public string key = "";

    /// <summary>Who hears it; without anybody, it is as loud as it can be.</summary>
    public Node? player;

    /// <summary>How near it is heard in full, and how far away not at all.</summary>
    public Vector2 vRange = new(300, 1500);

    /// <summary>How much louder or softer it becomes in a second at most.</summary>
    public float TransitSpeed = 1;

    private SoundSource? _source;
    private float _full;

    private float Nearness => player is { IsAlive: true, Position: var ear }
        ? 1 - Math.Clamp((Vector3.Distance(ear, Node.Position) - vRange.X) / MathF.Max(1, vRange.Y - vRange.X), 0, 1)
        : 1;

    protected override void OnEnable()
    {
        _source = SoundLoader.GetInstantAudioSource(loop: true);
        SoundLoader.PlayAudioSourceFromKey(_source, key, loop: true);
        (_full, _source.Volume) = (_source.Volume, 0);
    }

    protected override void OnUpdate()
    {
        if (_source is { IsAlive: true })
            _source.Volume += Math.Clamp((_full * Nearness) - _source.Volume, -TransitSpeed * Game.Clock.Step, TransitSpeed * Game.Clock.Step);
    }

    protected override void OnDisable()
    {
        if (_source is { IsAlive: true })
            _source.Node.Destroy();
    }
}

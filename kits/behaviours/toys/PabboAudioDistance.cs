namespace Tovana.Modules.Pabbo;

/// <summary>A sound without an end that is the louder, the nearer somebody comes: a waterfall, a fair.</summary>
public sealed class PabboAudioDistance : Component
{
    public string key = "";

    /// <summary>Who hears it; without anybody, it is as loud as it can be.</summary>
    public Node? player;

    /// <summary>How near it is heard in full, and how far away not at all.</summary>
    public Vector2 vRange = new(300, 1500);

    /// <summary>How much louder or softer it becomes in a second at most, as a share of its full volume.</summary>
    public float TransitSpeed = 1;

    private SoundSource? _source;
    private float _share;

    private float Nearness => player is { IsAlive: true, Position: var ear }
        ? 1 - Math.Clamp((Vector3.Distance(ear, Node.Position) - vRange.X) / MathF.Max(1, vRange.Y - vRange.X), 0, 1)
        : 1;

    protected override void OnEnable()
    {
        _source = SoundLoader.GetInstantAudioSource(loop: true);
        SoundLoader.PlayAudioSourceFromKey(_source, key, loop: true);
        _share = _source.Volume = 0;
    }

    protected override void OnUpdate()
    {
        var step = TransitSpeed * Game.Clock.Step;
        _share += Math.Clamp(Nearness - _share, -step, step);
        // The volume of all effects may change meanwhile.
        if (_source is { IsAlive: true })
            _source.Volume = _share * SoundLoader.GetVolumeFromKey(key);
    }

    protected override void OnDisable()
    {
        if (_source is { IsAlive: true })
            _source.Node.Destroy();
    }
}

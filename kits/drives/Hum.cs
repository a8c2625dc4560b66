namespace Tovana.Modules.Drives;

/// <summary>What an engine or a wheel hums: the faster, the higher and the louder.</summary>
internal sealed class Hum : Component
{
    private const float IdlePitch = 0.6f, FullPitch = 1.5f, FullVolume = 0.6f;

    private SoundSource _source = null!;

    public string sound = "";

    /// <summary>How loud it is at rest.</summary>
    public float idleVolume = 0.25f;

    /// <param name="speed">As a share of the highest.</param>
    public void Show(float speed)
    {
        var share = MathF.Min(1, MathF.Abs(speed));
        _source.Pitch = float.Lerp(IdlePitch, FullPitch, share);
        _source.Volume = SoundLoader.GetVolumeFromKey(sound) * float.Lerp(idleVolume, FullVolume, share);
    }

    protected override void OnCreate()
    {
        _source = SoundLoader.GetInstantAudioSource(loop: true);
        SoundLoader.PlayAudioSourceFromKey(_source, sound, loop: true);
        Show(0);
    }

    protected override void OnDestroy()
    {
        if (_source.Alive())
            _source.Node.Destroy();
    }
}

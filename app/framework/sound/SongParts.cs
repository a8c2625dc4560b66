namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>The music in its parts. All of them run from the beginning, so that they keep time; a part is heard while its musician plays.</summary>
public sealed class SongParts : Component
{
    private const float Seconds = 0.3f, Softly = 0.4f;

    private readonly Dictionary<string, SoundSource> _parts = [];

    /// <summary>The keys of the parts.</summary>
    public IReadOnlyList<string> parts = [];

    /// <summary>The music begins, or begins anew, without any musician.</summary>
    public void Begin()
    {
        SoundLoader.PlayBgm(0);
        foreach (var part in parts)
        {
            if (!_parts.TryGetValue(part, out var source))
                source = _parts[part] = SoundLoader.GetInstantAudioSource(loop: true);
            SoundLoader.PlayAudioSourceFromKey(source, part, loop: true);
            source.Volume = 0;
        }
    }

    public void Join(string part) => Fade(_parts[part], SoundLoader.GetVolumeFromKey(part));

    /// <summary>Nobody plays any more.</summary>
    public void Hush()
    {
        foreach (var source in _parts.Values)
            Fade(source, 0);
    }

    /// <summary>The music is softer behind the closed curtain.</summary>
    public void SoundBehindCurtain(bool isClosed) =>
        SoundManager.Instance.SetLocalVolumeBGM(SoundManager.DefaultLocalVolumeBGM * (isClosed ? Softly : 1), 0.5f);

    protected override void OnDestroy()
    {
        SoundManager.Instance.SetLocalVolumeBGM(SoundManager.DefaultLocalVolumeBGM);
        foreach (var source in _parts.Values.Where(static source => source.IsAlive))
            source.Node.Destroy();
    }

    private static void Fade(SoundSource source, float volume) =>
        Tween.Value(() => source.Volume, value => source.Volume = value, volume, Seconds).On(source);
}

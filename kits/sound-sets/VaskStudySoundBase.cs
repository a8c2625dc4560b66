namespace Tovana.VaskLab;

/// <summary>A lecture's own sounds, where it has some beside its list of keys.</summary>
public abstract class VaskStudySoundBase : Component
{
    private readonly List<VaskSoundClipBase> _clips = [];
    private readonly VaskDelayCall _delayCall = new();

    /// <summary>Null when the lecture has no music of its own.</summary>
    public abstract VaskBGMInfo? GetBgmInfo();

    /// <summary>Loads the music, and the sounds in the order in which they were made.</summary>
    public async Task InitAndLoad()
    {
        if (GetBgmInfo() is { } music)
            await music.Load();
        foreach (var clip in _clips)
            await clip.Load();
    }

    /// <summary>A line that can be heard together with another.</summary>
    protected VaskSoundClipBase _Nar(string key, float vol = 1) => Keep(new VaskNARClip(key, vol, _delayCall));

    /// <summary>A line that isn't said while another is.</summary>
    protected VaskSoundClipBase _NarSkippable(string key, float vol = 1) => Keep(new VaskNARSkippableClip(key, vol, _delayCall));

    /// <summary>A line that cuts off the one that is said, or lets it fade.</summary>
    protected VaskSoundClipBase _NarStoppable(string key, float vol = 1, float fadeDuration = 0) => Keep(new VaskNARStoppableClip(key, vol, fadeDuration, _delayCall));

    protected VaskSoundClipBase _SFX(string key, float vol = 1) => Keep(new VaskSFXClip(key, vol, _delayCall));

    protected override void OnDestroy() => _delayCall.Dispose();

    private VaskSoundClipBase Keep(VaskSoundClipBase clip)
    {
        _clips.Add(clip);
        return clip;
    }
}

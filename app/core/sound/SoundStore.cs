namespace Tovana.Common.Script.Manager.Sound;

/// <summary>Loaded sounds by their address, each with the channel that it plays on.</summary>
internal sealed class SoundStore
{
    private readonly Dictionary<string, (SoundClip Clip, SoundType Type)> _sounds = [];

    public bool Has(string key) => _sounds.ContainsKey(key);

    public SoundClip? Find(string? key) => key is not null && _sounds.TryGetValue(key, out var sound) ? sound.Clip : null;

    public SoundType TypeOf(string key) => _sounds[key].Type;

    /// <summary>False when the key is taken: the first sound stays.</summary>
    public bool Add(string key, SoundClip clip, SoundType type) => _sounds.TryAdd(key, (clip, type));

    /// <summary>Empties the store and gives all that was in it.</summary>
    public SoundClip[] Clear()
    {
        SoundClip[] clips = [.. _sounds.Values.Select(static sound => sound.Clip)];
        _sounds.Clear();
        return clips;
    }
}

namespace Tovana.Common.Script.Manager.Sound;

/// <summary>Loaded sounds by their address, each with the channel that it plays on.</summary>
internal sealed class SoundStore
{
    private readonly Dictionary<string, (SoundClip Clip, SoundType Type)> _sounds = [];
    private readonly Dictionary<string, (Func<SoundClip> Hurry, SoundType Type)> _expected = [];

    /// <summary>How often it was emptied.</summary>
    public int Round { get; private set; }

    public bool Has(string key) => _sounds.ContainsKey(key);

    /// <summary>Whether the sound is there or will be.</summary>
    public bool Expects(string key) => _expected.ContainsKey(key);

    /// <summary>Tells that this sound comes later. Whoever wants it before has it in a hurry.</summary>
    public void Expect(string key, SoundType type, Func<SoundClip> hurry) => _expected[key] = (hurry, type);

    public SoundClip? Find(string? key)
    {
        if (key is null)
            return null;
        if (!_sounds.TryGetValue(key, out var sound) && _expected.TryGetValue(key, out var expected))
            _sounds[key] = sound = (expected.Hurry(), expected.Type);
        return sound.Clip;
    }

    public SoundType TypeOf(string key) => _sounds[key].Type;

    /// <summary>False when the key is taken: the first sound stays.</summary>
    public bool Add(string key, SoundClip clip, SoundType type) => _sounds.TryAdd(key, (clip, type));

    /// <summary>Empties the store and gives all that was in it.</summary>
    public SoundClip[] Clear()
    {
        SoundClip[] clips = [.. _sounds.Values.Select(static sound => sound.Clip)];
        _sounds.Clear();
        _expected.Clear();
        Round++;
        return clips;
    }
}

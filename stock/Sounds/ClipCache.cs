namespace Tovana.Stock;

/// <summary>Keeps the clips that were used last, up to a size in bytes. One that failed is made again when somebody asks for it.</summary>
internal sealed class ClipCache(long largestSize)
{
    private readonly LinkedList<Entry> _entries = [];
    private readonly Dictionary<string, LinkedListNode<Entry>> _places = [];
    private long _size;

    /// <summary>The clip of this key, made at the first call. It takes about so many samples.</summary>
    public Task<SoundClip> Get(string key, long samples, Func<Task<SoundClip>> make)
    {
        if (_places.TryGetValue(key, out var place))
        {
            if (!place.Value.Clip.IsFaulted)
            {
                _entries.Remove(place);
                _entries.AddLast(place);
                return place.Value.Clip;
            }
            Forget(place);
        }
        var size = samples * sizeof(short);
        Shrink(largestSize - size);
        var clip = make();
        _places[key] = _entries.AddLast(new Entry(key, clip, size));
        _size += size;
        return clip;
    }

    /// <summary>Forgets what was asked for longest ago, until the others take no more room than this.</summary>
    public void Shrink(long size)
    {
        while (_size > size && _entries.First is { } oldest)
            Forget(oldest);
    }

    private void Forget(LinkedListNode<Entry> place)
    {
        _entries.Remove(place);
        _places.Remove(place.Value.Key);
        _size -= place.Value.Size;
    }

    private readonly record struct Entry(string Key, Task<SoundClip> Clip, long Size);
}

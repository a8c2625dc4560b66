namespace Tovana.Engine;

/// <summary>
/// Brings together sprites that name an atlas and the app that loads it. Who comes first does not matter:
/// a request stays open until the atlas is there.
/// </summary>
public sealed class AtlasList
{
    private readonly Dictionary<string, SpriteAtlas> _atlases = [];
    private readonly List<(string Name, Action<SpriteAtlas> Use)> _open = [];

    /// <summary>An atlas is needed that is not there; whoever has it hands it over, now or later.</summary>
    public event Action<string, Action<SpriteAtlas>>? Needed;

    /// <summary>An atlas has come.</summary>
    public event Action<SpriteAtlas>? Added;

    /// <summary>Runs this with the atlas: at once when it is there, else when it comes.</summary>
    public void Request(string name, Action<SpriteAtlas> use)
    {
        if (_atlases.TryGetValue(name, out var atlas))
        {
            use(atlas);
            return;
        }
        _open.Add((name, use));
        Needed?.Invoke(name, Add);
    }

    /// <summary>Hands over an atlas to all who wait for it, and to all who ask from now on.</summary>
    public void Add(SpriteAtlas atlas)
    {
        if (_atlases.GetValueOrDefault(atlas.Name) == atlas)
            return;
        _atlases[atlas.Name] = atlas;
        Added?.Invoke(atlas);
        var waiting = _open.FindAll(request => request.Name == atlas.Name);
        _open.RemoveAll(request => request.Name == atlas.Name);
        foreach (var (_, use) in waiting)
            use(atlas);
    }

    /// <summary>Forgets an atlas; what shows its sprites keeps them.</summary>
    public void Remove(string name) => _atlases.Remove(name);
}

namespace Tovana.Engine;

/// <summary>
/// Brings together sprites that name an atlas and the app that loads it. Who comes first does not matter:
/// a request stays open until the atlas is there.
/// </summary>
public sealed class AtlasList
{
    private readonly Dictionary<string, SpriteAtlas> _atlases = [];
    private readonly List<(string Name, Action<SpriteAtlas> Use)> _open = [];

    /// <summary>
    /// An atlas is needed that is not there; whoever has it hands it over, now or later. Asked again whenever another atlas has come,
    /// as the app may know it by this name.
    /// </summary>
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
        Ask(name);
    }

    /// <summary>Hands over an atlas to all who wait for it, and to all who ask from now on.</summary>
    public void Add(SpriteAtlas atlas)
    {
        if (_atlases.GetValueOrDefault(atlas.Name) == atlas)
            return;
        Answer(atlas.Name, atlas);
        Added?.Invoke(atlas);
        foreach (var name in _open.Select(static request => request.Name).Distinct().ToArray())
            Ask(name);
    }

    /// <summary>Forgets an atlas; what shows its sprites keeps them.</summary>
    public void Remove(SpriteAtlas atlas)
    {
        foreach (var (name, known) in _atlases.ToArray())
            if (known == atlas)
                _atlases.Remove(name);
    }

    private void Ask(string name) => Needed?.Invoke(name, atlas => Answer(name, atlas));

    private void Answer(string name, SpriteAtlas atlas)
    {
        _atlases[name] = atlas;
        var waiting = _open.FindAll(request => request.Name == name);
        _open.RemoveAll(request => request.Name == name);
        foreach (var (_, use) in waiting)
            use(atlas);
    }
}

namespace Tovana.Common.Script.Manager;

/// <summary>
/// Owns the collections of sprites that lectures load, each under a name, and hands them to sprites that ask for that name.
/// </summary>
public sealed class AtlasBindManager : MonoManager<AtlasBindManager, DontDestroyable>
{
    private readonly Dictionary<string, SpriteAtlas> _dicSpriteAtlas = [];
    private readonly Dictionary<string, Task<SpriteAtlas?>> _loading = [];

    /// <summary>The atlas of this name; loads it by its key when it isn't there yet. Null when there is none.</summary>
    public async Task<SpriteAtlas?> AddSpriteAtlas(string spriteAtlasKey, string spriteAtlasName)
    {
        if (_dicSpriteAtlas.TryGetValue(spriteAtlasName, out var known))
            return known;
        if (_loading.TryGetValue(spriteAtlasName, out var loading))
            return await loading;
        loading = Load(spriteAtlasKey, spriteAtlasName);
        if (!loading.IsCompleted)
            _loading[spriteAtlasName] = loading;
        return await loading;
    }

    /// <summary>Gives up the atlas of this name.</summary>
    public void RemoveSpriteAtlas(string spriteAtlasName)
    {
        if (_dicSpriteAtlas.Remove(spriteAtlasName, out var atlas))
            GiveUp(atlas);
    }

    /// <summary>Forgets all names; the atlases stay loaded.</summary>
    public override void Reset() => _dicSpriteAtlas.Clear();

    public override void Terminate()
    {
        Game.Atlases.Needed -= OnRequestLateBindingAtlas;
        foreach (var atlas in _dicSpriteAtlas.Values)
            GiveUp(atlas);
        _dicSpriteAtlas.Clear();
    }

    protected override void OnCreate() => Game.Atlases.Needed += OnRequestLateBindingAtlas;

    private async Task<SpriteAtlas?> Load(string key, string name)
    {
        try
        {
            if (await AssetReferenceLoadManager.Instance.LoadAssetAsync<SpriteAtlas>(key) is not { } atlas)
                return null;
            _dicSpriteAtlas[name] = atlas;
            Game.Atlases.Add(atlas);
            return atlas;
        }
        finally
        {
            _loading.Remove(name);
        }
    }

    private void GiveUp(SpriteAtlas atlas)
    {
        if (!_dicSpriteAtlas.ContainsValue(atlas))
            Game.Atlases.Remove(atlas);
        AssetReferenceLoadManager.Instance.Release(atlas);
    }

    private void OnRequestLateBindingAtlas(string spriteAtlasName, Action<SpriteAtlas> action)
    {
        if (_dicSpriteAtlas.TryGetValue(spriteAtlasName, out var atlas))
            action(atlas);
    }
}

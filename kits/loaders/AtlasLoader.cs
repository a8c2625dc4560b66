namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>
/// Loads collections of sprites and lets the scene's sprites find them by name. An address is a folder and a name; it may hold "{locale}",
/// and is asked for as it was listed.
/// </summary>
public sealed class AtlasLoader(params string[] addresses) : SmartLoader<AtlasLoader.AtlasInfo>(addresses)
{
    /// <summary>An atlas was loaded.</summary>
    public static event Action<SpriteAtlas> OnAtlasLoaded
    {
        add => AtlasEvents.Current.Loaded += value;
        remove => AtlasEvents.Current.Loaded -= value;
    }

    /// <summary>The atlas of this name isn't needed any more.</summary>
    public static event Action<string> OnAtlasUnLoaded
    {
        add => AtlasEvents.Current.Unloaded += value;
        remove => AtlasEvents.Current.Unloaded -= value;
    }

    public static SpriteAtlas? GetAtlas(string address) => Find(address)?.atlas;

    public static SpriteAtlas? GetAtlas(string resourceCode, string atlasName) => GetAtlas($"{resourceCode}/{atlasName}");

    protected override async Task<AtlasInfo?> LoadItem(string key)
    {
        var (address, name) = AddressToKeyNamePair(key);
        if (await AtlasBindManager.Instance.AddSpriteAtlas(address, name) is { } atlas)
            return new AtlasInfo(name, atlas);
        FWDebug.LogError($"The atlas {address} couldn't be loaded.");
        return null;
    }

    protected override void OnAdded(AtlasInfo item) => AtlasEvents.Current.Loaded?.Invoke(item.atlas);

    protected override void Release(AtlasInfo item, bool isLast)
    {
        if (!isLast)
            return;
        AtlasBindManager.Instance.RemoveSpriteAtlas(item.atlasName);
        AtlasEvents.Current.Unloaded?.Invoke(item.atlasName);
    }

    private static (string Key, string Name) AddressToKeyNamePair(string address) =>
        (LocalizationUtils.ReplaceLocaleKeywordToLocaleCode(address), address.Split('/') is [_, var name, ..] ? name : address);

    /// <summary>An atlas and the name under which sprites find it.</summary>
    public sealed record AtlasInfo(string atlasName, SpriteAtlas atlas);

    /// <summary>Who listens in this run of the app.</summary>
    private sealed class AtlasEvents
    {
        public static AtlasEvents Current => Game.Current.Services.Get<AtlasEvents>();

        public Action<SpriteAtlas>? Loaded { get; set; }
        public Action<string>? Unloaded { get; set; }
    }
}

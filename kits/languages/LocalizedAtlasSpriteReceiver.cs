namespace Tovana.Common.Script.Global.L10n.Scripts;

/// <summary>Finds the sprite that a text names as "address of the atlas/name of the sprite", and waits a while for an atlas that is still to come.</summary>
public sealed class LocalizedAtlasSpriteReceiver : LocalizedStringReceiver
{
    private const float LongestWait = 20;

    private int _requests;

    /// <summary>The sprite of the text that came last; none when its atlas has no such sprite.</summary>
    public SceneEvent<Sprite?> OnSpriteUpdate { get; } = new();

    /// <summary>Null when the text names no sprite.</summary>
    public static SpriteData? LocalizedStringToSpriteData(string localizedString)
    {
        var cut = localizedString.LastIndexOf('/');
        return cut < 0 || cut == localizedString.Length - 1 ? null : new SpriteData(localizedString[..cut], localizedString[(cut + 1)..]);
    }

    /// <summary>Null when the address has no name after its folder.</summary>
    public static string? AtlasAddressToAtlasName(string atlasAddress)
    {
        var cut = atlasAddress.IndexOf('/', StringComparison.Ordinal);
        return cut < 0 || cut == atlasAddress.Length - 1 ? null : LocalizationUtils.ReplaceLocaleKeywordToLocaleCode(atlasAddress[(cut + 1)..]);
    }

    public override void Receive(string localizedString) => Find(localizedString).Forget();

    private async Task Find(string text)
    {
        var request = ++_requests;
        if (LocalizedStringToSpriteData(text) is not { } data)
        {
            FWDebug.LogError($"\"{text}\" names no sprite.");
            return;
        }
        var atlas = AtlasLoader.GetAtlas(data.atlasAddress);
        if (atlas is null)
        {
            if (AtlasAddressToAtlasName(data.atlasAddress) is not { } name)
            {
                FWDebug.LogError("There is no such atlas.");
                return;
            }
            atlas = await WaitFor(name);
        }
        // A text that came meanwhile counts, however long its atlas takes.
        if (!IsAlive || request != _requests)
            return;
        if (atlas is null)
        {
            FWDebug.LogError($"The atlas {data.atlasAddress} isn't loaded.");
            return;
        }
        var sprite = atlas.Get(data.spriteName);
        if (sprite is null)
            FWDebug.LogError($"The atlas {atlas.Name} has no sprite {data.spriteName}.");
        OnSpriteUpdate.Raise(sprite);
    }

    private async Task<SpriteAtlas?> WaitFor(string name)
    {
        var (atlases, clock, found) = (Game.Atlases, Game.Clock, (SpriteAtlas?)null);
        var end = clock.RealTime + LongestWait;
        atlases.Added += Hear;
        await Wait.Until(() => found is not null || clock.RealTime >= end, Lifetime.Token);
        atlases.Added -= Hear;
        return found;

        void Hear(SpriteAtlas atlas) => found = atlas.Name == name ? atlas : found;
    }

    /// <summary>Where a sprite lies.</summary>
    public readonly record struct SpriteData(string atlasAddress, string spriteName);
}

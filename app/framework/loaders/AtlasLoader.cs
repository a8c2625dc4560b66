using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>Loads collections of sprites and lets the scene's sprites find them by name. An address may hold "{locale}".</summary>
public sealed class AtlasLoader(params IEnumerable<string> addresses)
    : AddressableAssetLoader<SpriteAtlas>([.. addresses.Select(LocalizationUtils.ReplaceLocaleKeywordToLocaleCode)])
{
    public static SpriteAtlas? GetAtlas(string address) => GetAsset(LocalizationUtils.ReplaceLocaleKeywordToLocaleCode(address));

    public static SpriteAtlas? GetAtlas(string resourceCode, string atlasName) => GetAtlas($"{resourceCode}/{atlasName}");

    protected override void OnLoaded(SpriteAtlas asset) => Game.Current.Atlases.Add(asset);

    protected override void OnUnloaded(SpriteAtlas asset) => Game.Current.Atlases.Remove(asset.Name);
}

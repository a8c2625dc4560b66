using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>
/// Loads the sounds of a scene and plays them by their keys. One scene's sounds are loaded at a time. While none are, every call
/// does nothing; a key that isn't there is told in the log, and its callback never comes.
/// </summary>
public sealed partial class SoundLoader(string soundTableAddress) : IResourceLoader
{
    private bool _isCounted;

    public ResourceLoadState LoadState { get; private set; }

    public async Task Load(string resourceCode, Action<float>? onProgressChange = null)
    {
        if (LoadState == ResourceLoadState.Loaded)
            return;
        var services = Game.Current.Services;
        if (services.Find<LoadedSounds>() is not null)
        {
            FWDebug.LogError("There is a SoundLoader already.");
            onProgressChange?.Invoke(1);
            return;
        }
        LoadState = ResourceLoadState.Loading;
        var entries = await ReadTables();
        if (LoadState != ResourceLoadState.Loading)
            return;
        var sounds = services.Set(new LoadedSounds());
        _isCounted = true;
        await LoadInto(sounds, [.. entries.Where(static entry => !CommonSounds.Has(entry))], onProgressChange);
        if (!_isCounted)
            return;
        LoadState = ResourceLoadState.Loaded;
        // Nobody needs encouragement before the first touch: the child needn't wait until it is spoken.
        LoadInto(sounds, [.. entries.Where(CommonSounds.Has)]).Forget();
    }

    /// <summary>Gives everything up, also while it is still on its way.</summary>
    public void Unload()
    {
        if (LoadState != ResourceLoadState.None)
            LoadState = ResourceLoadState.Unloaded;
        // One that never got its turn must not silence the one that did.
        if (!_isCounted)
            return;
        _isCounted = false;
        Game.Current.Services.Remove<LoadedSounds>();
        SoundManager.Current?.UnLoadContentsAudioClip();
    }

    private async Task LoadInto(LoadedSounds sounds, AddressableSoundInfo[] entries, Action<float>? onProgressChange = null)
    {
        var loaded = 0;
        await Task.WhenAll(entries.DistinctBy(static entry => entry.addressableKey).Select(async entry =>
        {
            if (!SoundManager.Instance.IsLoadedContentsAudioClip(entry.addressableKey)
                && await SoundManager.Instance.LoadContentsAudioClip(entry.addressableKey, entry.soundType) is null)
                FWDebug.LogError($"The sound {entry.addressableKey} couldn't be loaded.");
            onProgressChange?.Invoke((float)++loaded / entries.Length);
        }));
        if (!_isCounted)
            return;
        foreach (var entry in entries)
            if (SoundManager.Instance.IsLoadedContentsAudioClip(entry.addressableKey))
                sounds.Add(entry);
    }

    /// <summary>The lecture's own table, then the common one, each followed by its form in the chosen language.</summary>
    private async Task<List<AddressableSoundInfo>> ReadTables()
    {
        var spoken = LocalizationUtils.SpokenLocaleStrCode;
        var entries = new List<AddressableSoundInfo>();
        foreach (var address in new[]
        {
            soundTableAddress,
            $"{soundTableAddress}_{spoken}",
            SoundUtils.MakeCommonSoundTableAddress(),
            SoundUtils.MakeCommonSoundTableAddress(spoken),
        })
        {
            if (await AssetReferenceLoadManager.Instance.LoadAssetAsync<SoundTable>(address) is not { } table)
                continue;
            entries.AddRange(table.addressableSoundInfos);
            AssetReferenceLoadManager.Instance.Release(table);
        }
        return entries;
    }
}

using Tovana.Common.Script.Global.L10n.Scripts;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>
/// Loads the sounds of a scene and plays them by their keys. One scene's sounds are loaded at a time. While none are, every call
/// does nothing; a key that isn't there is told in the log, and its callback never comes.
/// </summary>
public sealed partial class SoundLoader(string soundTableAddress) : IResourceLoader
{
    /// <summary>
    /// So many lines are ready before a scene begins: sheets tell a lecture in its order. The others are made while a child listens to them.
    /// </summary>
    private const int FirstLines = 3;

    private bool _isCounted;

    public ResourceLoadState LoadState { get; private set; }

    public async Task Load(string resourceCode, Action<float>? onProgressChange = null)
    {
        if (LoadState == ResourceLoadState.Loaded)
        {
            onProgressChange?.Invoke(1);
            return;
        }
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
        var own = entries.Where(static entry => !CommonSounds.Has(entry)).ToArray();
        var first = FirstOf(own);
        await LoadAll(first, onProgressChange);
        if (!_isCounted)
            return;
        var later = own.Except(first).ToArray();
        Array.ForEach(later, Expect);
        Add(sounds, own);
        LoadState = ResourceLoadState.Loaded;
        LoadLater(sounds, later, [.. entries.Where(CommonSounds.Has)]).Forget();
    }

    /// <summary>Has made what a scene needs first, while the one before it still fades. The stock keeps it until the scene asks.</summary>
    public static async Task MakeAhead(string resourceCode)
    {
        var assets = Game.Current.Assets;
        var entries = await new SoundLoader(SoundUtils.MakeSoundTableAddress(resourceCode)).ReadTables();
        await Task.WhenAll(FirstOf(entries.Where(static entry => !CommonSounds.Has(entry))).Select(async entry => assets.Release(await assets.Load<SoundClip>(entry.addressableKey))));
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

    /// <summary>What has to be there when the scene begins. Lines take longest, so they come first.</summary>
    private static AddressableSoundInfo[] FirstOf(IEnumerable<AddressableSoundInfo> own)
    {
        var lines = own.ToLookup(IsLine);
        return [.. lines[true].Take(FirstLines), .. lines[false]];
    }

    /// <summary>Whether it is a line whose text is known, so that it can be said in a hurry.</summary>
    private static bool IsLine(AddressableSoundInfo entry) => entry.text.Length > 0;

    private static void Expect(AddressableSoundInfo line)
    {
        var stock = Game.Current.Services.Get<SoundStock>();
        SoundManager.Instance.ExpectContentsAudioClip(line.addressableKey, line.soundType, () => stock.SpeechSoon(line.text, line.speaker));
    }

    private static void Add(LoadedSounds sounds, AddressableSoundInfo[] entries)
    {
        foreach (var entry in entries)
            if (SoundManager.Instance.HasContentsAudioClip(entry.addressableKey))
                sounds.Add(entry);
    }

    /// <summary>Nobody needs encouragement before the first touch. Lines come one after the other, so that one in a hurry never waits for many.</summary>
    private async Task LoadLater(LoadedSounds sounds, AddressableSoundInfo[] lines, AddressableSoundInfo[] common)
    {
        var encouragement = common.Where(IsLine).ToArray();
        Array.ForEach(encouragement, Expect);
        await LoadAll([.. common.Except(encouragement)]);
        if (_isCounted)
            Add(sounds, common);
        foreach (var line in lines.Concat(encouragement))
            if (_isCounted)
                await LoadAll([line]);
    }

    private async Task LoadAll(AddressableSoundInfo[] entries, Action<float>? onProgressChange = null)
    {
        var loaded = 0;
        await Task.WhenAll(entries.DistinctBy(static entry => entry.addressableKey).Select(async entry =>
        {
            if (!SoundManager.Instance.IsLoadedContentsAudioClip(entry.addressableKey))
                await SoundManager.Instance.LoadContentsAudioClip(entry.addressableKey, entry.soundType);
            onProgressChange?.Invoke((float)++loaded / entries.Length);
        }));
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

namespace Tovana.SchoolDebug.Pieces;

/// <summary>Fetches a fanfare each time it is clicked, and plays it.</summary>
public sealed class BgmButton : Component
{
    public SoundSource testAudio = null!;

    /// <summary>The address of the fanfare.</summary>
    public string address = "";

    public async Task OnClick()
    {
        var assets = AssetReferenceLoadManager.Instance;
        if (await assets.LoadAssetAsync<SoundClip>(address) is not { } fanfare || !IsAlive)
            return;
        // It was fetched for the click before, too.
        assets.Release(testAudio.Clip);
        testAudio.Clip = fanfare;
        testAudio.Play();
    }
}

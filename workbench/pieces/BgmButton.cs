namespace Tovana.SchoolDebug.Pieces;

/// <summary>Fetches a fanfare each time it is clicked, and plays it.</summary>
public sealed class BgmButton : Component
{
    public SoundSource testAudio = null!;

    /// <summary>The address of the fanfare.</summary>
    public string address = "";

    public async Task OnClick()
    {
        if (await AssetReferenceLoadManager.Instance.LoadAssetAsync<SoundClip>(address) is not { } fanfare || !IsAlive)
            return;
        testAudio.Clip = fanfare;
        testAudio.Play();
    }
}

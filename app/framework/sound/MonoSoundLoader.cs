namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>Names the sound table of a scene.</summary>
public sealed class MonoSoundLoader : MonoLoader
{
    /// <summary>The table's address.</summary>
    public string soundTableAssetReference = "";

    protected override IResourceLoader CreateLoader() => new SoundLoader(soundTableAssetReference);
}

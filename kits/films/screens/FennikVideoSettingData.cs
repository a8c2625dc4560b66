namespace Tovana.Modules.Common.Fennik;

/// <summary>A film of a lecture, and how it is shown. Its name alone is enough.</summary>
/// <param name="isSkip">Whether a child who may skip films may skip this one.</param>
public sealed record FennikVideoSettingData(string videoName, float volume = 1, bool isSkip = true)
{
    public static implicit operator FennikVideoSettingData(string videoName) => new(videoName);
}

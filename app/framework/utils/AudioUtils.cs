namespace Tovana.Common.Utils;

/// <summary>Cuts recordings.</summary>
public static class AudioUtils
{
    /// <summary>The clip's beginning, at most as long as the clip.</summary>
    public static SoundClip? AdjustClipDuration(SoundClip? sourceClip, float targetDuration)
    {
        if (sourceClip is null)
            return null;
        var frames = (int)(MathF.Min(targetDuration, sourceClip.Length) * sourceClip.Rate);
        return new SoundClip(sourceClip.Name, sourceClip.Samples[..(frames * sourceClip.Channels)], sourceClip.Channels, sourceClip.Rate);
    }
}

namespace Tovana.Common.Utils;

/// <summary>Listens to recordings, and cuts them.</summary>
public static class AudioUtils
{
    /// <summary>A voice near the microphone is louder than this for at least a tenth of a second; a quiet room isn't.</summary>
    private const float Quiet = 0.015f;

    /// <summary>Whether somebody speaks in a recording, after so many seconds.</summary>
    public static bool HasVoice(SoundClip recording, float after = 0) =>
        recording.Samples.Skip((int)(after * recording.Rate) * recording.Channels).Chunk(recording.Rate * recording.Channels / 10)
            .Any(static part => MathF.Sqrt(part.Average(static sample => sample * sample)) > Quiet);

    /// <summary>The clip's beginning, at most as long as the clip.</summary>
    public static SoundClip? AdjustClipDuration(SoundClip? sourceClip, float targetDuration)
    {
        if (sourceClip is null)
            return null;
        var frames = (int)(MathF.Min(targetDuration, sourceClip.Length) * sourceClip.Rate);
        return new SoundClip(sourceClip.Name, sourceClip.Samples[..(frames * sourceClip.Channels)], sourceClip.Channels, sourceClip.Rate);
    }
}

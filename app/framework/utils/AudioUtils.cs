namespace Tovana.Common.Utils;

/// <summary>Listens to recordings, and cuts them.</summary>
public static class AudioUtils
{
    /// <summary>A voice near the microphone is louder than this for at least a tenth of a second; a quiet room isn't.</summary>
    private const float Quiet = 0.015f;

    private const int PartsOfASecond = 10;

    /// <summary>The second at which somebody has said the last word in a recording; null when nobody speaks.</summary>
    /// <param name="after">What is heard in the first seconds doesn't count.</param>
    public static float? EndOfVoice(SoundClip recording, float after = 0)
    {
        var parts = recording.Samples.Chunk(recording.Rate * recording.Channels / PartsOfASecond).ToArray();
        var last = Array.FindLastIndex(parts, static part => MathF.Sqrt(part.Average(static sample => sample * sample)) > Quiet) + 1;
        return last > after * PartsOfASecond ? (float)last / PartsOfASecond : null;
    }

    /// <summary>The clip's beginning, at most as long as the clip.</summary>
    public static SoundClip? AdjustClipDuration(SoundClip? sourceClip, float targetDuration)
    {
        if (sourceClip is null)
            return null;
        var frames = (int)(MathF.Min(targetDuration, sourceClip.Length) * sourceClip.Rate);
        return new SoundClip(sourceClip.Name, sourceClip.Samples[..(frames * sourceClip.Channels)], sourceClip.Channels, sourceClip.Rate);
    }
}

using System.Runtime.InteropServices;

namespace Tovana.Stock;

/// <summary>Sums that run over many samples at once.</summary>
internal static class Samples
{
    /// <summary>Adds one sound to another.</summary>
    public static void Add(Span<float> target, ReadOnlySpan<float> sound, float volume)
    {
        var targets = MemoryMarshal.Cast<float, Vector<float>>(target);
        var sounds = MemoryMarshal.Cast<float, Vector<float>>(sound);
        for (var i = 0; i < targets.Length; i++)
            targets[i] += sounds[i] * volume;
        for (var i = targets.Length * Vector<float>.Count; i < target.Length; i++)
            target[i] += sound[i] * volume;
    }

    /// <summary>Adds a sine that dies away by 60 dB in this many seconds.</summary>
    public static void AddSine(Span<float> target, float frequency, float volume, float seconds, float phase = 0)
    {
        var width = Vector<float>.Count;
        var turn = Math.Tau * frequency / Track.Rate;
        var fade = Math.Pow(0.001, 1 / (seconds * Track.Rate));

        // Each number of the vector is one sample; one turn and fade by the vector's width leads to the next ones.
        Span<float> sines = stackalloc float[width];
        Span<float> cosines = stackalloc float[width];
        for (var i = 0; i < width; i++)
        {
            var (sine, cosine) = Math.SinCos(phase + (turn * i));
            var level = volume * Math.Pow(fade, i);
            (sines[i], cosines[i]) = ((float)(sine * level), (float)(cosine * level));
        }
        var (stepSine, stepCosine) = Math.SinCos(turn * width);
        var stepFade = Math.Pow(fade, width);
        var (across, along) = ((float)(stepSine * stepFade), (float)(stepCosine * stepFade));

        var (y, x) = (new Vector<float>(sines), new Vector<float>(cosines));
        var targets = MemoryMarshal.Cast<float, Vector<float>>(target);
        for (var i = 0; i < targets.Length; i++)
        {
            targets[i] += y;
            (y, x) = ((y * along) + (x * across), (x * along) - (y * across));
        }
        for (var i = targets.Length * width; i < target.Length; i++)
            target[i] += y[i - (targets.Length * width)];
    }

    /// <summary>Lets the sound begin and end within these seconds instead of at once.</summary>
    public static float[] Soften(float[] sound, float attack, float release)
    {
        var (rise, fall) = (Frames(attack), Frames(release));
        for (var i = 0; i < rise && i < sound.Length; i++)
            sound[i] *= Smooth(i / (float)rise);
        for (var i = 0; i < fall && i < sound.Length; i++)
            sound[^(i + 1)] *= Smooth(i / (float)fall);
        return sound;
    }

    public static int Frames(float seconds) => (int)MathF.Round(seconds * Track.Rate);

    private static float Smooth(float t) => t * t * (3 - (2 * t));
}

using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Tovana.Stock;

/// <summary>Sums that run over many samples at once.</summary>
internal static class Samples
{
    /// <summary>Adds a sound to one in stereo, at a volume for each side.</summary>
    public static void Add(Span<float> target, ReadOnlySpan<float> sound, float left, float right)
    {
        var volumes = Vector128.Create(left, right, left, right);
        var targets = MemoryMarshal.Cast<float, Vector128<float>>(target);
        var sounds = MemoryMarshal.Cast<float, Vector128<float>>(sound);
        for (var i = 0; i < sounds.Length; i++)
        {
            targets[i * 2] += Vector128.Shuffle(sounds[i], Vector128.Create(0, 0, 1, 1)) * volumes;
            targets[(i * 2) + 1] += Vector128.Shuffle(sounds[i], Vector128.Create(2, 2, 3, 3)) * volumes;
        }
        for (var i = sounds.Length * Vector128<float>.Count; i < sound.Length; i++)
        {
            target[i * 2] += sound[i] * left;
            target[(i * 2) + 1] += sound[i] * right;
        }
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
    public static float[] Soften(float[] sound, float attack, float release, int rate = Track.Rate)
    {
        var (rise, fall) = (Frames(attack, rate), Frames(release, rate));
        for (var i = 0; i < rise && i < sound.Length; i++)
            sound[i] *= Smooth(i / (float)rise);
        for (var i = 0; i < fall && i < sound.Length; i++)
            sound[^(i + 1)] *= Smooth(i / (float)fall);
        return sound;
    }

    /// <summary>What lies at a place between two samples, on a curve through the four around it.</summary>
    public static float Between(ReadOnlySpan<float> samples, double place)
    {
        var index = (int)place;
        var part = (float)(place - index);
        var around = samples.Slice(index - 1, 4);
        var (a, b, c, d) = (around[0], around[1], around[2], around[3]);
        return b + (0.5f * part * (c - a + (part * ((2 * a) - (5 * b) + (4 * c) - d + (part * ((3 * (b - c)) + d - a))))));
    }

    public static int Frames(float seconds, int rate = Track.Rate) => (int)MathF.Round(seconds * rate);

    private static float Smooth(float t) => t * t * (3 - (2 * t));
}

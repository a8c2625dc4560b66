namespace Tovana.Stock;

/// <summary>Measures how loud a sound is while it comes, piece by piece.</summary>
/// <param name="moment">The seconds that are judged as one: the ear needs about a fifth.</param>
public sealed class LoudnessMeter(int channels, int rate, float moment = 0.2f)
{
    private readonly int _half = (int)(rate * moment / 2);
    private readonly Ear[] _ears = [.. Enumerable.Repeat(new Ear(rate), channels)];
    private readonly List<float> _halves = [];
    private float _power;
    private int _frames;

    /// <summary>The highest sample so far.</summary>
    public float Peak { get; private set; }

    /// <summary>The loudest moment, in decibels below full scale.</summary>
    public float Loudest => Decibels(Moments().Max());

    /// <summary>The seconds after which that moment ended.</summary>
    public float LoudestTime => Moments() is var moments ? (moments.IndexOf(moments.Max()) + 1) * moment / 2 : 0;

    /// <summary>The loudness of the whole, without its pauses.</summary>
    public float Overall
    {
        get
        {
            var moments = Moments();
            var heard = moments.Max() * 0.03f;
            return Decibels(moments.Where(moment => moment >= heard).Average());
        }
    }

    public void Hear(ReadOnlySpan<float> samples)
    {
        while (!samples.IsEmpty)
        {
            var frames = Math.Min(samples.Length / channels, _half - _frames);
            for (var channel = 0; channel < channels; channel++)
                Hear(samples[..(frames * channels)], channel);
            _frames += frames;
            if (_frames == _half)
            {
                _halves.Add(_power / _half);
                (_power, _frames) = (0, 0);
            }
            samples = samples[(frames * channels)..];
        }
    }

    private static float Decibels(float power) => 10 * MathF.Log10(Math.Max(power, 1e-10f));

    private void Hear(ReadOnlySpan<float> samples, int channel)
    {
        var (ear, power, peak) = (_ears[channel], 0f, Peak);
        for (var i = channel; i < samples.Length; i += channels)
        {
            var heard = ear.Hear(samples[i]);
            power += heard * heard;
            peak = MathF.Max(peak, MathF.Abs(samples[i]));
        }
        // Every sound comes from both sides, so one channel counts as two.
        _power += power * 2 / channels;
        (_ears[channel], Peak) = (ear, peak);
    }

    /// <summary>The power that the ear takes in, moment by moment; each overlaps half of the one before.</summary>
    private List<float> Moments()
    {
        IEnumerable<float> halves = [0, .. _halves, .. _frames > 0 ? [_power / _half] : Array.Empty<float>()];
        return [.. halves.Zip(halves.Skip(1).Append(0), static (a, b) => (a + b) / 2)];
    }

    /// <summary>Head and ear: less of the lowest tones, a little more from 1,500 Hz on.</summary>
    private struct Ear(int rate)
    {
        private Biquad _head = Biquad.HighShelf(rate, 1682, 0.707f, 4);
        private Biquad _ear = Biquad.HighPass(rate, 38, 0.5f);

        public float Hear(float sample) => _ear.Push(_head.Push(sample));
    }
}

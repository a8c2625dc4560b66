namespace Tovana.Stock;

/// <summary>
/// Raises or lowers a voice without changing its length or the shape of its mouth: single swings of the vocal cords
/// are cut out and laid down closer together or further apart.
/// </summary>
internal sealed class PitchShift
{
    private const int HighestVoice = 400;
    private const int LowestVoice = 95;

    /// <summary>The note of an even voice.</summary>
    private const float MiddleVoice = 178;

    /// <summary>Sounds without a pitch, such as "s", are copied in pieces of this many seconds.</summary>
    private const float Piece = 0.005f;

    /// <summary>How alike two neighbouring swings are at least in a sound with a pitch.</summary>
    private const float Likeness = 0.55f;

    private readonly float[] _sound;
    private readonly float[] _hum;
    private readonly int _rate;

    private PitchShift(float[] sound, int rate)
    {
        (_sound, _rate) = (sound, rate);
        var filter = Biquad.LowPass(rate, 700, 0.7f);
        _hum = Array.ConvertAll(sound, filter.Push);
    }

    /// <summary>The voice, this many times as high; an even one stays on one note.</summary>
    public static float[] Apply(float[] sound, int rate, float factor, bool isEven = false) => factor == 1 && !isEven ? sound : new PitchShift(sound, rate).Run(factor, isEven);

    private float[] Run(float factor, bool isEven)
    {
        var marks = FindMarks();
        var result = new float[_sound.Length];
        var (place, nearest) = (0f, 0);
        while (place < result.Length && marks.Count > 0)
        {
            while (nearest < marks.Count - 1 && Math.Abs(marks[nearest + 1].Place - place) <= Math.Abs(marks[nearest].Place - place))
                nearest++;
            var (center, length, hasPitch) = marks[nearest];
            Lay(result, (int)place, center, length);
            place += !hasPitch ? length : (isEven ? _rate / MiddleVoice : length) / factor;
        }
        return result;
    }

    /// <summary>Adds the piece around a place of the sound, faded towards both ends.</summary>
    private void Lay(float[] result, int place, int center, int length)
    {
        var from = -Math.Min(length, Math.Min(place, center));
        var to = Math.Min(length, Math.Min(result.Length - place, _sound.Length - center));
        for (var i = from; i < to; i++)
            result[place + i] += _sound[center + i] * (0.5f + (0.5f * MathF.Cos(MathF.PI * i / length)));
    }

    /// <summary>The middle of each swing and its length, or of each piece without a pitch.</summary>
    private List<(int Place, int Length, bool HasPitch)> FindMarks()
    {
        var marks = new List<(int, int, bool)>();
        var piece = (int)(_rate * Piece);
        var had = false;
        for (var place = piece; place < _sound.Length - piece;)
        {
            var length = FindSwing(place);
            if (length == 0)
            {
                marks.Add((place, piece, false));
                (place, had) = (place + piece, false);
                continue;
            }
            // From one peak to the next; the first may lie anywhere in the swing.
            var reach = had ? length / 5 : length / 2;
            // Never before the last one: the voice would stay there for good.
            place = Highest(Math.Max(place - reach, marks.Count > 0 ? marks[^1].Item1 + 1 : 0), place + reach);
            marks.Add((place, length, true));
            (place, had) = (place + length, true);
        }
        return marks;
    }

    /// <summary>The length of the swing at this place, or 0 where there is no pitch.</summary>
    private int FindSwing(int place)
    {
        var longest = _rate / LowestVoice;
        var start = place - longest;
        if (start < 0 || place + (2 * longest) > _hum.Length)
            return 0;
        var (best, likeness) = (0, Likeness);
        for (var length = _rate / HighestVoice; length <= longest; length += 2)
        {
            var (both, first, second) = (0f, 1e-6f, 1e-6f);
            for (var i = start; i < start + (2 * longest); i += 4)
            {
                both += _hum[i] * _hum[i + length];
                first += _hum[i] * _hum[i];
                second += _hum[i + length] * _hum[i + length];
            }
            // A little more is asked of long swings: two short ones look like a long one, too.
            var found = (both / MathF.Sqrt(first * second)) - (0.1f * length / longest);
            if (found > likeness)
                (best, likeness) = (length, found);
        }
        return best;
    }

    private int Highest(int from, int to)
    {
        var best = Math.Max(0, from);
        for (var i = best; i < to && i < _hum.Length; i++)
            if (_hum[i] > _hum[best])
                best = i;
        return best;
    }
}

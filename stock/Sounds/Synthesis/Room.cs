namespace Tovana.Stock;

/// <summary>The echo of a room: eight ways for the sound to wander, each feeding all others.</summary>
internal sealed class Room
{
    /// <summary>Lengths without a common measure, so that no echo falls on another.</summary>
    private static readonly int[] s_lengths = [1123, 1327, 1499, 1693, 1847, 2029, 2237, 2423];

    /// <summary>How much of the high tones the walls swallow at each turn.</summary>
    private const float Softness = 0.45f;

    private readonly float[][] _ways = [.. s_lengths.Select(static length => new float[length])];
    private readonly int[] _places = new int[s_lengths.Length];
    private readonly float[] _walls = new float[s_lengths.Length];
    private readonly float[] _gains;
    private readonly float _seconds;

    public Room(float seconds)
    {
        _seconds = seconds;
        _gains = [.. s_lengths.Select(length => MathF.Pow(0.001f, length / (seconds * Track.Rate)))];
    }

    /// <summary>Adds this much echo to the track; in a loop the echo of its end is heard at its start.</summary>
    public void AddTo(Track track, float amount, bool isLoop)
    {
        var (left, right) = (track.Left, track.Right);
        if (isLoop)
            for (var i = Math.Max(0, track.Frames - Samples.Frames(_seconds)); i < track.Frames; i++)
                Turn(left[i], right[i]);
        for (var i = 0; i < track.Frames; i++)
        {
            var (echoLeft, echoRight) = Turn(left[i], right[i]);
            left[i] += echoLeft * amount;
            right[i] += echoRight * amount;
        }
    }

    private (float Left, float Right) Turn(float left, float right)
    {
        Span<float> heard = stackalloc float[s_lengths.Length];
        var sum = 0f;
        for (var n = 0; n < heard.Length; n++)
        {
            ref var wall = ref _walls[n];
            wall += (_ways[n][_places[n]] - wall) * (1 - Softness);
            heard[n] = wall * _gains[n];
            sum += heard[n];
        }
        sum *= 2f / heard.Length;
        for (var n = 0; n < heard.Length; n++)
        {
            _ways[n][_places[n]] = heard[n] - sum + (n % 2 == 0 ? left : right);
            if (++_places[n] == _ways[n].Length)
                _places[n] = 0;
        }
        return (heard[0] - heard[2] + heard[4] - heard[6], heard[1] - heard[3] + heard[5] - heard[7]);
    }
}

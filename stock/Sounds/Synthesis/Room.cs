using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Tovana.Stock;

/// <summary>The echo of a room: eight ways for the sound to wander, each feeding all others.</summary>
internal sealed class Room
{
    /// <summary>Lengths without a common measure, so that no echo falls on another. They hold for the usual rate.</summary>
    private static readonly int[] s_lengths = [1123, 1327, 1499, 1693, 1847, 2029, 2237, 2423];

    /// <summary>How much of the high tones the walls swallow at each turn.</summary>
    private const float Softness = 0.45f;

    /// <summary>Which of the ways each ear hears, half of them turned round.</summary>
    private static readonly Vector256<float> s_left = Vector256.Create(1f, 0, -1, 0, 1, 0, -1, 0), s_right = Vector256.Create(0f, 1, 0, -1, 0, 1, 0, -1);

    private readonly float[][] _ways;
    private readonly int[] _places = new int[s_lengths.Length];
    private readonly Vector256<float> _gains;
    private readonly float _softness;
    private Vector256<float> _walls;

    public Room(float seconds, int rate = Track.Rate)
    {
        var scale = (float)rate / Track.Rate;
        _ways = [.. s_lengths.Select(length => new float[(int)MathF.Round(length * scale)])];
        _gains = Vector256.Create([.. s_lengths.Select(length => MathF.Pow(0.001f, length / (seconds * Track.Rate)))]);
        _softness = MathF.Pow(Softness, 1 / scale);
    }

    /// <summary>Lets this sound into the room without anybody listening.</summary>
    public void Hear(ReadOnlySpan<float> stereo)
    {
        for (var i = 0; i < stereo.Length; i += 2)
            Turn(stereo[i], stereo[i + 1]);
    }

    /// <summary>Adds this much echo to the sound.</summary>
    public void AddTo(Span<float> stereo, float amount)
    {
        for (var i = 0; i < stereo.Length; i += 2)
        {
            var (left, right) = Turn(stereo[i], stereo[i + 1]);
            stereo[i] += left * amount;
            stereo[i + 1] += right * amount;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private (float Left, float Right) Turn(float left, float right)
    {
        var (ways, places) = (_ways, _places);
        var arriving = Vector256.Create(
            ways[0][places[0]], ways[1][places[1]], ways[2][places[2]], ways[3][places[3]],
            ways[4][places[4]], ways[5][places[5]], ways[6][places[6]], ways[7][places[7]]);
        _walls += (arriving - _walls) * (1 - _softness);
        var heard = _walls * _gains;
        var leaving = heard - Vector256.Create(Vector256.Sum(heard) * 2 / ways.Length) + Vector256.Create(left, right, left, right, left, right, left, right);
        for (var n = 0; n < ways.Length; n++)
        {
            ways[n][places[n]] = leaving[n];
            if (++places[n] == ways[n].Length)
                places[n] = 0;
        }
        return (Vector256.Dot(heard, s_left), Vector256.Dot(heard, s_right));
    }
}

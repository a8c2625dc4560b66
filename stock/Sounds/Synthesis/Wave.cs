namespace Tovana.Stock;

/// <summary>One turn of a tone that goes on, built from its overtones.</summary>
internal sealed class Wave
{
    private const int Length = 2048;

    private readonly float[] _samples = new float[Length + 1];

    /// <summary>The share of each overtone, the ground tone first.</summary>
    public Wave(params float[] overtones)
    {
        var sum = overtones.Sum();
        for (var i = 0; i < _samples.Length; i++)
            for (var n = 0; n < overtones.Length; n++)
                _samples[i] += overtones[n] / sum * MathF.Sin(MathF.Tau * i * (n + 1) / Length);
    }

    public static Wave Sine { get; } = new(1);

    /// <summary>Like a flute.</summary>
    public static Wave Soft { get; } = new(1, 0.22f, 0.1f, 0.03f, 0.015f);

    /// <summary>Like a clarinet: only every other overtone.</summary>
    public static Wave Hollow { get; } = new(1, 0.02f, 0.35f, 0.02f, 0.14f, 0.01f, 0.05f);

    /// <summary>Like an accordion, a horn or an engine.</summary>
    public static Wave Reed { get; } = new(1, 0.6f, 0.42f, 0.3f, 0.2f, 0.14f, 0.1f, 0.07f, 0.05f, 0.03f);

    /// <summary>Like vocal cords: rich, to be formed by a filter.</summary>
    public static Wave Cords { get; } = new([.. Enumerable.Range(1, 30).Select(static n => 1f / n)]);

    /// <summary>The wave at this part of its turn, from 0 to 1.</summary>
    public float At(float phase)
    {
        var place = phase * Length;
        var index = (int)place;
        return _samples[index] + ((_samples[index + 1] - _samples[index]) * (place - index));
    }
}

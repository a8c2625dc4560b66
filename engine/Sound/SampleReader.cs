namespace Tovana.Engine;

/// <summary>The samples of a clip one by one, whether they are kept exactly or packed.</summary>
internal readonly struct SampleReader(float[]? exact, PackedSound? packed)
{
    private readonly float[]? _exact = exact;
    private readonly short[] _packed = packed?.Samples ?? [];
    private readonly float _full = (packed?.Volume ?? 1) / short.MaxValue;

    public float this[int index] => _exact is not null ? _exact[index] : _packed[index] * _full;
}

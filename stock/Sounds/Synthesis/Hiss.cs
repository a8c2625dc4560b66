namespace Tovana.Stock;

/// <summary>Noise that is the same at every run.</summary>
internal struct Hiss(uint seed)
{
    private uint _state = (seed * 2654435761u) | 1;

    /// <summary>A number from -1 to 1.</summary>
    public float Next()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return (int)_state / (float)int.MaxValue;
    }
}

namespace Tovana.Stock;

/// <summary>Lets only the tones around a frequency through, which may move while the sound runs.</summary>
internal struct Filter
{
    private float _band, _low, _turn, _width;

    /// <summary>Sets the frequency; a narrow filter rings, at a width of 1.4 it does not.</summary>
    public void Tune(float frequency, float width)
    {
        _turn = MathF.Tan(MathF.PI * Math.Clamp(frequency, 10, Track.Rate * 0.45f) / Track.Rate);
        _width = width;
    }

    public float Push(float input)
    {
        var high = (input - _low - ((_turn + _width) * _band)) / (1 + (_turn * (_turn + _width)));
        var band = _band + (_turn * high);
        _band = band + (_turn * high);
        _low += 2 * _turn * band;
        return band;
    }
}

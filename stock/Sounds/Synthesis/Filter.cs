namespace Tovana.Stock;

/// <summary>Parts a sound into what lies below, around and above a frequency, which may move while it runs.</summary>
internal struct Filter
{
    private float _a;
    private float _b;
    private float _g;
    private float _k;

    public float Low { get; private set; }
    public float Band { get; private set; }
    public float High { get; private set; }

    /// <summary>Sets the frequency; a narrow filter rings, at a width of 1.4 it does not.</summary>
    public void Tune(float frequency, float width)
    {
        _g = MathF.Tan(MathF.PI * Math.Clamp(frequency, 10, Track.Rate * 0.45f) / Track.Rate);
        _k = width;
    }

    public void Push(float input)
    {
        High = (input - _b - ((_g + _k) * _a)) / (1 + (_g * (_g + _k)));
        Band = _a + (_g * High);
        _a = Band + (_g * High);
        Low = _b + (_g * Band);
        _b = Low + (_g * Band);
    }
}

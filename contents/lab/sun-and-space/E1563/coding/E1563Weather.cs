namespace Tovana.Contents.Exp.E1563;

/// <summary>Heat and wind at the pond. The thermometer goes from degree to degree, as fast as the story wants it.</summary>
public sealed class E1563Weather : Component
{
    /// <summary>From so many degrees on it is hot.</summary>
    public const int Hot = 28;

    private const float Warm = 24, Hottest = 35;

    private float _secondsPerDegree = 1;
    private float? _target;

    public Thermometer thermometer = null!;

    /// <summary>The light of a hot day.</summary>
    public SpriteRenderer warmth = null!;
    public ParticleSystem leaves = null!;

    /// <summary>Told of each full degree.</summary>
    public event Action<int>? OnDegree;

    public int Degrees => (int)MathF.Round(thermometer.Degrees);

    public bool IsHot => thermometer.Degrees >= Hot;

    public bool IsWindy
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (value)
                leaves.Play();
            else
                leaves.Stop();
        }
    }

    /// <summary>Gets warmer or colder, up to this temperature.</summary>
    public void Go(float degrees, float secondsPerDegree) => (_target, _secondsPerDegree) = (degrees, secondsPerDegree);

    protected override void OnUpdate()
    {
        if (_target is not { } target || thermometer.Degrees == target)
            return;
        var (before, step) = (Degrees, Game.Clock.Step / _secondsPerDegree);
        thermometer.Degrees = thermometer.Degrees < target ? MathF.Min(target, thermometer.Degrees + step) : MathF.Max(target, thermometer.Degrees - step);
        warmth.Color = Color.White.WithAlpha(Math.Clamp((thermometer.Degrees - Warm) / (Hottest - Warm), 0, 1));
        if (Degrees != before)
            OnDegree?.Invoke(Degrees);
    }
}

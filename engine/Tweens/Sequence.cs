namespace Tovana.Engine;

/// <summary>Tweens, pauses and calls, one after the other or side by side. What is added after its end does not play.</summary>
public sealed class Sequence : Tween
{
    private readonly List<Step> _steps = [];
    private float _lastStart;
    private float _shown = -1;
    private bool _wentBack;

    public Sequence(object? target = null)
        : base(target, 0) => Course = Easing.Of(Engine.Ease.Linear);

    /// <summary>Plays this after all that was added before.</summary>
    public Sequence Then(Tween tween) => At(Length, tween);

    /// <summary>Calls this after all that was added before.</summary>
    public Sequence Then(Action call) => At(Length, call);

    /// <summary>Plays this beside what was added last.</summary>
    public Sequence With(Tween tween) => At(_lastStart, tween);

    /// <summary>A pause of this many seconds.</summary>
    public Sequence Wait(float seconds)
    {
        _lastStart = Length;
        Length += MathF.Max(0, seconds);
        return this;
    }

    /// <summary>Plays this from a time on.</summary>
    public Sequence At(float time, Tween tween)
    {
        if (!float.IsFinite(tween.FullLength))
            throw new ArgumentException("A tween without an end has no place in a sequence.");
        tween.Owner = this;
        Add(new Step(time, tween, null));
        Length = MathF.Max(Length, time + tween.Delay + tween.FullLength);
        return this;
    }

    /// <summary>Calls this at a time.</summary>
    public Sequence At(float time, Action call)
    {
        Add(new Step(time, null, call));
        Length = MathF.Max(Length, time);
        return this;
    }

    public override void Kill()
    {
        foreach (var step in _steps)
            step.Tween?.Kill();
        base.Kill();
    }

    protected override void Apply(float position, bool backwards)
    {
        var time = position * Length;
        if (backwards)
            ShowBackwards(time);
        else
            Run(time);
        (_shown, _wentBack) = (time, backwards);
    }

    private void Add(Step step)
    {
        _lastStart = step.Time;
        var index = _steps.FindLastIndex(other => other.Time <= step.Time);
        _steps.Insert(index + 1, step);
    }

    private void Run(float time)
    {
        if (_wentBack || time < _shown)
            StartOver();
        for (var i = 0; i < _steps.Count && IsActive; i++)
        {
            var (start, tween, call) = _steps[i];
            if (start > time + (float)WaitQueue.Tolerance)
                break;
            if (tween is { IsActive: true })
                tween.MoveTo(time - start);
            else if (call is not null && start > _shown)
                call();
        }
    }

    /// <summary>The next leg: everything goes back to where it was, the last first.</summary>
    private void StartOver()
    {
        ShowBackwards(0);
        foreach (var step in _steps)
            step.Tween?.Renew();
        _shown = -1;
    }

    private void ShowBackwards(float time)
    {
        for (var i = _steps.Count - 1; i >= 0; i--)
            _steps[i].Tween?.Show(time - _steps[i].Time);
    }

    private readonly record struct Step(float Time, Tween? Tween, Action? Call);
}

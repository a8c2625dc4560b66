namespace Tovana.Engine;

/// <summary>Tweens, pauses and calls, one after the other or side by side. What is added after its end does not play.</summary>
public sealed class Sequence : Tween
{
    private readonly List<Step> _steps = [];
    private int _next;
    private float _shown;
    private float _lastStart;

    public Sequence(object? target = null)
        : base(target, 0) => Course = Easing.Of(Engine.Ease.Linear);

    /// <summary>Plays this after all that was added before.</summary>
    public override Sequence Then(Tween tween) => At(Length, tween);

    /// <summary>Calls this after all that was added before.</summary>
    public override Sequence Then(Action call) => At(Length, call);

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
        tween.Sequence = this;
        if (!IsActive)
            tween.Kill();
        Add(new Step(time, time + tween.Delay + tween.FullLength, tween, null));
        return this;
    }

    /// <summary>Calls this at a time.</summary>
    public Sequence At(float time, Action call)
    {
        Add(new Step(time, time, null, call));
        return this;
    }

    public override void Kill()
    {
        base.Kill();
        foreach (var step in _steps)
            step.Tween?.Kill();
    }

    /// <summary>The active steps that change a target, at any depth.</summary>
    internal IEnumerable<Tween> StepsOf(object target) => _steps.SelectMany(step => step.Tween switch
    {
        { IsActive: true } tween when tween.Target == target => [tween],
        Sequence inner => inner.StepsOf(target),
        _ => [],
    });

    /// <summary>Everything goes back to where it was, the last first.</summary>
    protected override void StartOver()
    {
        Show(0);
        foreach (var step in _steps)
            step.Tween?.Renew();
        _next = 0;
    }

    protected override void Play(float position)
    {
        var time = position * Length;
        if (time < _shown)
        {
            // An ease may swing back.
            Show(position);
            return;
        }
        while (IsActive && _next < _steps.Count && _steps[_next].Start <= time + (float)WaitQueue.Tolerance)
        {
            var step = _steps[_next];
            RunTo(MathF.Max(_shown, step.Start));
            _next++;
            Call(step.Call);
        }
        RunTo(time);
    }

    protected override void Show(float position)
    {
        var time = position * Length;
        for (var i = _steps.Count - 1; i >= 0; i--)
            if (_steps[i].End >= time)
                _steps[i].Tween?.ShowAt(time - _steps[i].Start);
        _shown = time;
    }

    private void Add(Step step)
    {
        _lastStart = step.Start;
        Length = MathF.Max(Length, step.End);
        var index = _steps.FindLastIndex(other => other.Start <= step.Start) + 1;
        _steps.Insert(index, step);
        if (index < _next)
            _next++;
    }

    /// <summary>Runs the steps that have begun. One that has ended shows again only when an ease swung back into it.</summary>
    private void RunTo(float time)
    {
        for (var i = 0; i < _next && IsActive; i++)
        {
            var (start, end, tween, _) = _steps[i];
            if (tween is { IsOrphan: true })
                tween.Kill();
            else if (tween is { IsActive: true })
                tween.GoTo(time - start);
            else if (_shown < end)
                tween?.ShowAt(time - start);
        }
        _shown = time;
    }

    private readonly record struct Step(float Start, float End, Tween? Tween, Action? Call);
}

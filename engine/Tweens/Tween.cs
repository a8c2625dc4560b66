namespace Tovana.Engine;

/// <summary>
/// Changes something over time, by itself, from the frame in which it was made. Time counts in legs: four legs
/// there and back are twice there and twice back.
/// </summary>
public abstract class Tween
{
    private double _time;
    private int _leg = -1;
    private bool _hasBegun;
    private bool _isKilled;
    private TaskCompletionSource<bool>? _finished;

    protected Tween(object? target, float length)
    {
        Game = Game.Current;
        Target = target;
        Length = MathF.Max(0, length);
        MadeIn = Game.Clock.Frame;
        Game.Tweens.Add(this);
    }

    /// <summary>What it belongs to: all tweens of a target can be asked for and ended together.</summary>
    public object? Target { get; set; }

    /// <summary>The length of one leg in seconds.</summary>
    public float Length { get; protected set; }

    /// <summary>Seconds before it begins.</summary>
    public float Delay { get; set; }

    /// <summary>How many legs it runs; -1 never ends.</summary>
    public int Legs { get; set; } = 1;

    /// <summary>Whether every second leg runs backwards.</summary>
    public bool GoesBack { get; set; }

    public Curve Course { get; set; } = Easing.Of(Engine.Ease.Default);

    /// <summary>Its own speed, apart from the game's.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Whether it goes on while the game is paused.</summary>
    public bool IsUnscaled { get; set; }

    public bool IsPaused { get; set; }

    /// <summary>False once it ended or was killed.</summary>
    public bool IsActive { get; private set; } = true;

    /// <summary>Seconds since it began, without the delay.</summary>
    public float Elapsed => MathF.Max(0, (float)_time - Delay);

    /// <summary>The length of all legs.</summary>
    public float FullLength => Legs < 0 ? float.PositiveInfinity : Length * Math.Max(1, Legs);

    internal event Action? Begun;
    internal event Action? Changed;
    internal event Action? LegEnded;
    internal event Action? Completed;

    internal long MadeIn { get; }
    internal Sequence? Owner { get; set; }
    protected Game Game { get; }

    /// <summary>Ends it where it is: nothing more is changed or called, and whoever awaits it goes on.</summary>
    public virtual void Kill()
    {
        if (!IsActive)
            return;
        IsActive = false;
        _isKilled = true;
        _finished?.TrySetResult(false);
    }

    /// <summary>Jumps to the end and runs what was to follow. One without an end stays as it is.</summary>
    public void Complete()
    {
        if (IsActive && float.IsFinite(FullLength))
            MoveTo(Delay + FullLength);
    }

    /// <summary>Back to before the delay.</summary>
    public void Rewind()
    {
        Show(0);
        Renew();
    }

    /// <summary>From the beginning once more, also when it has ended.</summary>
    public void Restart()
    {
        var hasEnded = !IsActive;
        _isKilled = IsPaused = false;
        Rewind();
        if (hasEnded)
            Game.Tweens.Add(this);
    }

    /// <summary>Until it ends or is killed; true when the token was cancelled first.</summary>
    public async Task<bool> Finished(CancellationToken token = default)
    {
        if (!IsActive)
            return false;
        _finished ??= new TaskCompletionSource<bool>();
        if (!token.CanBeCanceled)
            return await _finished.Task;
        var cancelled = new TaskCompletionSource<bool>();
        using var registration = token.Register(() => cancelled.TrySetResult(true));
        return await await Task.WhenAny(_finished.Task, cancelled.Task);
    }

    internal void Advance(double seconds) => MoveTo(_time + (seconds * TimeScale));

    /// <summary>Goes on to the moment this many seconds after the tween was made, and calls whatever falls due.</summary>
    internal void MoveTo(double time)
    {
        _time = time;
        var local = time - Delay;
        if (local < -WaitQueue.Tolerance)
            return;
        if (!_hasBegun)
        {
            _hasBegun = true;
            Begin();
            Begun?.Invoke();
        }
        var isOver = local >= FullLength - WaitQueue.Tolerance;
        var leg = isOver ? Math.Max(1, Legs) - 1 : Length <= 0 ? 0 : (int)((local + WaitQueue.Tolerance) / Length);
        for (_leg = Math.Max(_leg, 0); _leg < leg && IsActive; _leg++)
        {
            ApplyLeg(_leg, 1);
            LegEnded?.Invoke();
        }
        if (!IsActive)
            return;
        ApplyLeg(leg, isOver ? 1 : PositionIn(leg, local));
        Changed?.Invoke();
        if (!isOver || !IsActive)
            return;
        LegEnded?.Invoke();
        End();
    }

    /// <summary>Shows a moment without calling anything: the way backwards.</summary>
    internal void Show(double time)
    {
        if (!_hasBegun)
            return;
        var local = Math.Clamp(time - Delay, 0, FullLength);
        var leg = Length <= 0 ? 0 : Math.Min((int)(local / Length), Legs < 0 ? int.MaxValue : Math.Max(1, Legs) - 1);
        ApplyLeg(leg, PositionIn(leg, local));
    }

    /// <summary>Makes it ready to run once more, from where it first began.</summary>
    internal void Renew()
    {
        _time = 0;
        _leg = -1;
        IsActive = !_isKilled;
    }

    /// <summary>Reads the start value.</summary>
    protected virtual void Begin() { }

    /// <summary>Shows a moment of a leg, from 0 to 1 along its course.</summary>
    protected abstract void Apply(float position, bool backwards);

    private float PositionIn(int leg, double local) =>
        Length <= 0 ? 1 : Math.Clamp((float)((local - ((double)leg * Length)) / Length), 0, 1);

    private void ApplyLeg(int leg, float position)
    {
        var backwards = GoesBack && leg % 2 == 1;
        Apply(Course.Evaluate(backwards ? 1 - position : position), backwards);
    }

    private void End()
    {
        IsActive = false;
        Completed?.Invoke();
        _finished?.TrySetResult(false);
    }
}

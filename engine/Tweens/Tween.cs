namespace Tovana.Engine;

/// <summary>
/// Changes something over time, by itself, from the frame in which it was made. Time counts in legs: four legs
/// there and back are twice there and twice back.
/// </summary>
public abstract partial class Tween
{
    protected Tween(object? target, float length)
    {
        Game = Game.Current;
        Target = target;
        Length = MathF.Max(0, length);
        StartFrame = Game.Clock.Frame;
        Game.Tweens.Add(this);
    }

    /// <summary>What it changes: all tweens of a target can be asked for and ended together.</summary>
    public object? Target { get; internal set; }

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
    public float FullLength => Legs is < 0 or int.MaxValue ? float.PositiveInfinity : Length * Math.Max(1, Legs);

    protected Game Game { get; }

    /// <summary>Runs any value that can be read and written.</summary>
    public static ValueTween<float> Value(Func<float> get, Action<float> set, float end, float length) => new(null, get, set, end, length, Mixes.Number);

    public static ValueTween<Vector2> Value(Func<Vector2> get, Action<Vector2> set, Vector2 end, float length) => new(null, get, set, end, length, Mixes.Point);

    public static ValueTween<Vector3> Value(Func<Vector3> get, Action<Vector3> set, Vector3 end, float length) => new(null, get, set, end, length, Mixes.Place);

    public static ValueTween<Color> Value(Func<Color> get, Action<Color> set, Color end, float length) => new(null, get, set, end, length, Mixes.Color);

    /// <summary>Tells numbers from the first to the last.</summary>
    public static ValueTween<float> Between(float first, float last, float length, Action<float> tell) => Value(() => first, tell, last, length);

    /// <summary>Ends it where it is, a swing where it began: nothing more is changed or called, and whoever awaits it goes on.</summary>
    public virtual void Kill()
    {
        if (!IsActive)
            return;
        IsActive = false;
        _wasKilled = true;
        if (!IsOrphan)
            Rest?.Invoke();
        FreeAwaiters();
    }

    /// <summary>Jumps to the end and runs what was to follow. One without an end stays as it is.</summary>
    public void Complete()
    {
        if (IsActive && float.IsFinite(FullLength))
            GoTo(Delay + FullLength);
    }

    /// <summary>Back to before the delay, and waits there until it is resumed or restarted.</summary>
    public void Rewind()
    {
        if (_wasKilled)
            return;
        ShowAt(0);
        Renew();
        IsPaused = true;
    }

    /// <summary>From the beginning once more, also when it has ended; one that was killed stays so.</summary>
    public void Restart()
    {
        Rewind();
        IsPaused = false;
    }

    /// <summary>Plays this after it.</summary>
    public virtual Sequence Then(Tween next) => new Sequence(Target).Then(this).Then(next);

    /// <summary>Calls this after it.</summary>
    public virtual Sequence Then(Action call) => new Sequence(Target).Then(this).Then(call);

    /// <summary>Until it ends or is killed. Cancelling kills it, and ends the caller, too.</summary>
    public async Task Finished(CancellationToken token = default)
    {
        using var registration = token.Register(Kill);
        if (IsActive)
            await (_finished ??= new TaskCompletionSource()).Task;
        token.ThrowIfCancellationRequested();
    }

    public override string ToString() => $"Tween of {Target ?? "nothing"}";
}

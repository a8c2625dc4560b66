namespace Tovana.Engine;

/// <content>How its time runs, from leg to leg.</content>
public abstract partial class Tween
{
    private double _time;
    private int _leg;
    private float _speed;
    private bool _wasKilled;
    private TaskCompletionSource? _finished;

    internal event Action? Begun;
    internal event Action? Changed;
    internal event Action? LegEnded;
    internal event Action? Completed;

    /// <summary>What it ends with, besides its target.</summary>
    internal object? Owner { get; set; }

    /// <summary>The sequence that plays it.</summary>
    internal Sequence? Sequence { get; set; }

    /// <summary>The frame from which its time counts.</summary>
    internal long StartFrame { get; private set; }

    /// <summary>The kind of swing it is, if it is one.</summary>
    internal string? Swing { get; set; }

    /// <summary>Puts back what a swing has moved.</summary>
    internal Action? Rest { get; set; }

    internal bool HasBegun { get; private set; }

    /// <summary>Whether it has not moved since it was made or renewed.</summary>
    internal bool IsNew { get; private set; } = true;

    /// <summary>Whether the list of running tweens holds it.</summary>
    internal bool IsListed { get; set; }

    /// <summary>Whether its delay is over, or will be before one could see it begin.</summary>
    internal bool IsDue => _time + Clock.LongestStep >= Delay;

    internal bool IsOrphan => (Target is not null && !Target.Alive()) || (Owner is not null && !Owner.Alive());

    /// <summary>How far it is from its start to its end, for tweens whose length is given as a speed.</summary>
    protected virtual float Distance => throw new NotSupportedException($"{GetType().Name} has no distance, so it has no speed.");

    /// <summary>Takes the length that was given as units per second.</summary>
    internal void UseSpeed()
    {
        _speed = Length;
        Length = LengthAtSpeed();
    }

    internal void Advance(double seconds) => GoTo(_time + (seconds * TimeScale));

    /// <summary>Goes on to the moment this many seconds after the tween was made, and calls whatever falls due.</summary>
    internal void GoTo(double time)
    {
        (_time, IsNew) = (time, false);
        try
        {
            Run(time - Delay);
        }
        catch (Exception error)
        {
            Kill();
            Game.Log.Exception(error, ToString());
        }
    }

    /// <summary>Shows a moment without calling anything: the way backwards.</summary>
    internal void ShowAt(double time)
    {
        if (!HasBegun || _wasKilled || IsOrphan)
            return;
        var local = Math.Clamp(time - Delay, 0, FullLength);
        var leg = LegAt(local);
        Show(Along(leg, local <= 0 ? 0 : PositionIn(leg, local)));
    }

    /// <summary>Makes it ready to run once more, from where it first began.</summary>
    internal void Renew()
    {
        (_time, _leg, IsNew, IsActive) = (0, 0, true, !_wasKilled);
        StartFrame = Game.Clock.Frame;
        StartOver();
        if (Sequence is null && IsActive)
            Game.Tweens.Add(this);
    }

    /// <summary>Reads the start value.</summary>
    protected virtual void Begin() { }

    /// <summary>Makes ready for another leg forwards.</summary>
    protected virtual void StartOver() { }

    /// <summary>Goes on to a point of its way, from 0 to 1, and calls what lies before it.</summary>
    protected virtual void Play(float position) => Show(position);

    /// <summary>Shows a point of its way, from 0 to 1.</summary>
    protected abstract void Show(float position);

    /// <summary>Calls all of them, even when one fails.</summary>
    protected void Call(Action? calls)
    {
        foreach (var call in Delegate.EnumerateInvocationList(calls))
            Guarded.Run(Game.Log, call);
    }

    private void Run(double local)
    {
        if (local < -WaitQueue.Tolerance)
            return;
        if (!HasBegun)
        {
            HasBegun = true;
            if (_speed > 0 && Sequence is null)
                Length = LengthAtSpeed();
            Begin();
            Call(Begun);
        }
        var isOver = local >= FullLength - WaitQueue.Tolerance;
        var leg = isOver ? LastLeg : LegAt(local + WaitQueue.Tolerance);
        while (_leg < leg && IsActive)
        {
            Apply(1);
            Call(LegEnded);
            _leg++;
            if (!IsBackwards(_leg))
                StartOver();
        }
        if (!IsActive)
            return;
        Apply(isOver ? 1 : PositionIn(leg, local));
        Call(Changed);
        if (!isOver || !IsActive)
            return;
        Call(LegEnded);
        End();
    }

    private void End()
    {
        if (!IsActive)
            return;
        IsActive = false;
        Call(Completed);
        FreeAwaiters();
    }

    private void FreeAwaiters()
    {
        var finished = _finished;
        _finished = null;
        finished?.TrySetResult();
    }

    private void Apply(float position)
    {
        if (IsBackwards(_leg))
            Show(Along(_leg, position));
        else
            Play(Along(_leg, position));
    }

    private float Along(int leg, float position) => Course.Evaluate(IsBackwards(leg) ? 1 - position : position);

    private bool IsBackwards(int leg) => GoesBack && leg % 2 == 1;

    private int LastLeg => Math.Max(1, Legs) - 1;

    private int LegAt(double local) =>
        Length <= 0 ? 0 : (int)Math.Min(local / Length, float.IsFinite(FullLength) ? LastLeg : int.MaxValue - 1);

    private float PositionIn(int leg, double local) =>
        Length <= 0 ? 1 : Math.Clamp((float)((local - ((double)leg * Length)) / Length), 0, 1);

    private float LengthAtSpeed() => _speed > 0 ? Distance / _speed : 0;
}

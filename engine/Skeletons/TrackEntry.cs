namespace Tovana.Engine;

/// <summary>An animation on a track: playing, or waiting for its turn.</summary>
public sealed class TrackEntry
{
    /// <summary>Legs and wheels can be this much quicker than they would be on the spot.</summary>
    private const float MostHaste = 3.5f;

    /// <summary>How much earlier or later than others somebody is in the middle of what all do at once: a share of its length, and the most seconds.</summary>
    private const float ApartShare = 0.08f, MostApart = 0.1f;

    /// <summary>What is slower, in units a second, is no leap; and the seconds until the node carries all of it.</summary>
    private const float LeastLeap = 90, LeapSeconds = 0.1f;

    /// <summary>In which passes something happens that does so only now and then: each figure begins elsewhere in this row.</summary>
    private const string Passes = "1001011001010";

    private readonly AnimationState _state;

    /// <summary>Seconds by which the pose is ahead of the time, since the figure goes at a speed of its own, or is in its own time.</summary>
    private float _ahead;

    internal TrackEntry(AnimationState state, string name, Movement? animation, bool loop, float mix)
    {
        (_state, Name, Animation, Loop, MixDuration) = (state, name, animation, loop, mix);
        AnimationEnd = animation?.Length ?? 0;
        if (loop && animation?.IsInOwnTime == true)
            _ahead = Beat * AnimationEnd;
    }

    /// <summary>The name by which it was asked for; what plays may be called otherwise.</summary>
    public string Name { get; }

    /// <summary>Null for the empty animation: the figure at rest.</summary>
    public Movement? Animation { get; }

    /// <summary>Whether it begins again at its end. Switched off, it still finishes the pass that runs.</summary>
    public bool Loop
    {
        get;
        set
        {
            if (field != value)
                LastPass = value || Duration <= 0 ? 0 : MathF.Floor(TrackTime / Duration);
            field = value;
        }
    }

    /// <summary>Seconds since it began, growing over all passes.</summary>
    public float TrackTime
    {
        get;
        set
        {
            field = value;
            if (value < LastPass * Duration)
                LastPass = 0;
            _state.Skeleton.IsPoseDue = true;
        }
    }

    /// <summary>The moment of the animation at which a pass begins.</summary>
    public float AnimationStart { get; set; }

    /// <summary>The moment of the animation at which a pass ends.</summary>
    public float AnimationEnd { get; set; }

    /// <summary>The length of a pass.</summary>
    public float Duration => AnimationEnd - AnimationStart;

    /// <summary>0 holds it, a negative one runs it backwards.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Seconds in which it takes over from the one before; 0 cuts.</summary>
    public float MixDuration { get; set; }

    /// <summary>How much of it shows over the tracks below.</summary>
    public float Alpha
    {
        get;
        set
        {
            field = value;
            _state.Skeleton.IsPoseDue = true;
        }
    } = 1;

    /// <summary>Whether it adds to the tracks below instead of taking their place.</summary>
    public bool IsAdded { get; set; }

    /// <summary>Moves only this bone and what it carries: whoever sits can wave without getting up. Null moves them all.</summary>
    public string? From { get; set; }

    /// <summary>Whether it has come to its end once: to its beginning, when it runs backwards.</summary>
    public bool IsComplete => Animation is null || (IsReversed ? TrackTime <= 0 : TrackTime >= ((LastPass + 1) * Duration) - 1e-4f);

    /// <summary>The moment of the animation that shows.</summary>
    public float AnimationTime => Duration <= 0 ? AnimationStart
        : AnimationStart + (Loop ? (((TrackTime + _ahead) % Duration) + Duration) % Duration : Math.Clamp(TrackTime - (LastPass * Duration), 0, Duration));

    /// <summary>
    /// The moment that is seen. Several who cheer begin and end together, as whoever waits for them expects, but don't do it like soldiers. Where somebody
    /// listens for what happens in it, it is exact.
    /// </summary>
    internal float SeenTime
    {
        get
        {
            if (Loop || Duration <= 0 || Animation is not { Events.Length: 0 })
                return AnimationTime;
            // From -1, the latest, to 1.
            var apart = 2 * (Beat < 0.5f ? Beat : Beat - 1);
            return AnimationTime + (apart * MathF.Min(MostApart, ApartShare * Duration) * MathF.Sin((AnimationTime - AnimationStart) / Duration * MathF.PI));
        }
    }

    /// <summary>Whether this is a pass in which something happens that does so only now and then: always in the first.</summary>
    internal bool IsDue
    {
        get
        {
            var pass = Loop && Duration > 0 ? (int)((TrackTime + _ahead) / Duration) : 0;
            return pass <= 0 || Passes[(pass + (int)(Beat * Passes.Length)) % Passes.Length] == '1';
        }
    }

    private float Beat => _state.Skeleton.Beat;

    /// <summary>Whether this is what somebody means who speaks of an animation: by the name that was asked for, or by its own.</summary>
    public bool Is(string name) => Name == name || Animation?.Name == name;

    /// <summary>Told when it begins.</summary>
    public event Action<TrackEntry>? Start;

    /// <summary>Told at the end of every pass; never when it is replaced.</summary>
    public event Action<TrackEntry>? Complete;

    /// <summary>Told when another one has fully taken its place.</summary>
    public event Action<TrackEntry>? End;

    /// <summary>Told the name of each event in the animation.</summary>
    public event Action<TrackEntry, string>? Event;

    /// <summary>How many passes lie before the one after which it stops.</summary>
    internal float LastPass { get; private set; }

    internal bool IsReversed => TimeScale * _state.TimeScale < 0;

    /// <summary>Seconds after the beginning of the one before it at which this begins.</summary>
    internal float Delay { get; set; }

    /// <summary>From 0 to 1: how far the figure's node carries it through the air.</summary>
    internal float Carried { get; private set; }

    /// <summary>The node has risen or fallen by this in these seconds. Who has begun to leap with it comes down with it.</summary>
    internal void Leap(float up, float seconds)
    {
        // Whoever was put somewhere before it began to jump has not leapt there.
        if (TrackTime > 0 && (Carried > 0 || MathF.Abs(up) > LeastLeap * seconds))
            Carried = MathF.Min(1, Carried + (seconds / LeapSeconds));
    }

    /// <summary>Lets legs and wheels keep to a way that the figure has gone in these seconds. Backwards they go backwards.</summary>
    internal void Keep(float way, float seconds)
    {
        if (!Loop || way == 0 || Animation is not { Way: > 0 } animation)
            return;
        var most = MostHaste * MathF.Abs(seconds);
        _ahead += Math.Clamp(way / animation.Way * animation.Length, -most, most) - (seconds * TimeScale * _state.TimeScale);
    }

    internal void TellStart()
    {
        AnimationState.Tell(Start, this);
        _state.TellStart(this);
    }

    internal void TellComplete()
    {
        AnimationState.Tell(Complete, this);
        _state.TellComplete(this);
    }

    internal void TellEnd()
    {
        AnimationState.Tell(End, this);
        _state.TellEnd(this);
    }

    internal void TellEvent(string name)
    {
        AnimationState.Tell(Event, this, name);
        _state.TellEvent(this, name);
    }
}

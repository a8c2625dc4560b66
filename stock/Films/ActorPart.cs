namespace Tovana.Stock;

/// <summary>An actor's figure in one showing of a film. It remembers what it is doing, so that whoever dances, floats or walks can speak meanwhile.</summary>
internal sealed class ActorPart
{
    private const string Idle = "idle", Talk = "talk";

    /// <summary>Who stands idle begins this much further on than the one before, so that nobody blinks together.</summary>
    private const float Apart = 0.7f;

    /// <summary>Whoever is in a posture, or on its way, moves only this for everything else.</summary>
    private const string Upper = "body", Head = "head";

    private readonly Queue<Action> _later = new();
    private readonly float _begins;
    private readonly bool _lives;
    private Tween? _way, _slide;
    private string _rest = Idle;
    private string? _posture, _steps;
    private Mood _mood;
    private bool _isSad;
    private float _side = 1;

    public ActorPart(SkeletonRenderer figure, int number)
    {
        var data = figure.Data!;
        (Figure, _begins, _lives) = (figure, number * Apart, data.Bones.Count > 1);
        Loop(Idle);
    }

    public SkeletonRenderer Figure { get; }

    private bool HasFace => Figure.Data!.DefaultSkin.Find(HeadJoint.Eyes, "open") is LivingEyes;

    /// <summary>Whether its feet or wheels carry it while something moves it.</summary>
    private bool Steps => _slide is { IsActive: true } && IsStepping;

    private bool IsStepping => Figure.State.Current() is { Loop: true, Animation.Way: > 0 };

    /// <summary>Does something once, and then something else again and again.</summary>
    public void Act(string act, string? then) => WhenThere(() =>
    {
        Feel(act);
        if (then is not null || act != _rest)
            _rest = then ?? _posture ?? (Steps ? _rest : Idle);
        Play(act, _rest);
    });

    /// <summary>Does this from now on, whatever else it does besides.</summary>
    public void Stay(string posture) => WhenThere(() =>
    {
        _posture = _rest = posture;
        Play(posture, posture);
    });

    /// <summary>Speaks until <see cref="Hush"/>, and goes on with what it is doing unless it does something else.</summary>
    public void Speak(SoundClip line, string? act) => WhenThere(() =>
    {
        if (act is not null)
        {
            Feel(act);
            if (act != _rest && !Steps)
                _rest = _posture ?? Idle;
        }
        Lips.Of(Figure)?.Say(line);
        FilmSet.Current.Look(Figure.Node);
        var talk = _rest == Idle ? Talk : Figure.State.HasAnimation($"{_rest}_{Talk}") ? $"{_rest}_{Talk}" : _rest;
        Play(act ?? talk, talk);
    });

    public void Hush() => WhenThere(() =>
    {
        Lips.Of(Figure)?.Hush();
        FilmSet.Current.Look(null);
        // Nobody breaks off in the middle of a jump.
        if (Figure.State.Current() is { Loop: false, IsComplete: false } act)
            act.Complete += _ => Loop(_rest);
        else
            Loop(_rest);
    });

    /// <summary>Feels so until something else is said, whatever happens; calm again, its face follows what it does.</summary>
    public void Feel(Mood mood)
    {
        (_mood, _isSad) = (mood, false);
        Figure.Feel(mood);
    }

    /// <summary>Looks to this side: 1 is the right one.</summary>
    public void Face(int side)
    {
        _side = side;
        if (_way is not { IsActive: true })
            Figure.Skeleton.ScaleX = side;
    }

    /// <summary>Goes to a place, looking where it goes.</summary>
    public void Travel(Vector2 to, Gait gait)
    {
        (_rest, _posture, _steps) = (Idle, null, null);
        _later.Clear();
        _way = Figure.SetOff(Figure.Node.Parent!.ToWorld(new(to, 0)), gait).OnComplete(Arrive);
    }

    /// <summary>Is moved to a place. Feet and wheels that go meanwhile stand still when it is there.</summary>
    public void Slide(Vector2 to, float seconds)
    {
        if (_steps is { } steps)
            Loop(_rest = steps);
        _slide = Figure.Node.MoveLocalTo(to, seconds).Ease(Ease.InOutSine).OnComplete(() =>
        {
            if (!IsStepping)
                return;
            (_steps, _rest) = (_rest, _posture ?? Idle);
            Loop(_rest);
        });
    }

    private void WhenThere(Action act)
    {
        if (_way is { IsActive: true })
            _later.Enqueue(act);
        else
            act();
    }

    private void Arrive()
    {
        _way = null;
        Figure.Skeleton.ScaleX = _side;
        Loop(Idle);
        while (_later.TryDequeue(out var act))
            act();
    }

    /// <summary>What is sad stays in the face until something else is felt: a line is longer than a sigh.</summary>
    private void Feel(string act)
    {
        var isSad = act is "wrong" or "shiver" && _mood == Mood.Calm && HasFace;
        if (isSad != _isSad)
            Figure.Feel(isSad ? Mood.Sad : _mood);
        _isSad = isSad;
    }

    private void Play(string act, string then)
    {
        _steps = null;
        if (act == then)
        {
            Loop(then);
            return;
        }
        if (_posture is not null || Steps)
        {
            Loop(then);
            var beside = Figure.State.Set(1, act);
            // Hands that hold on don't let go.
            beside.From = _posture == "hang" ? Head : Upper;
            beside.Complete += _ => Figure.State.SetEmpty(1);
            return;
        }
        Begin(Figure.State.Set(0, act));
        Settle(Figure.State.Add(0, then, loop: true));
    }

    /// <summary>Does something again and again; what it does already goes on.</summary>
    private void Loop(string act)
    {
        if (Figure.State.Current() is { Loop: true } now && now.Name == act)
            return;
        var entry = Figure.State.Set(0, act, loop: true);
        Begin(entry);
        Settle(entry);
    }

    /// <summary>Whoever sleeps when the film begins doesn't lie down first.</summary>
    private void Begin(TrackEntry entry)
    {
        if (Figure.Game.Clock.Time == 0)
            entry.MixDuration = 0;
    }

    /// <summary>Only what lives breathes, each in its own time.</summary>
    private void Settle(TrackEntry entry)
    {
        if (entry.Name != Idle)
            return;
        entry.TrackTime = _lives ? _begins % entry.Duration : 0;
        entry.TimeScale = _lives ? 1 : 0;
    }
}

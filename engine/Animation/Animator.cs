namespace Tovana.Engine;

/// <summary>Plays clips on its node, in the game's time.</summary>
public sealed class Animator : Component, IAnimated
{
    private Clip? _playing;
    private int _nextCall;
    private int _plays;

    /// <summary>Plays from the start each time the node becomes active.</summary>
    public Clip? Clip { get; set; }

    /// <summary>How fast it plays.</summary>
    public float Pace { get; set; } = 1;

    /// <summary>Seconds since the clip began, or began again.</summary>
    public float Time { get; private set; }

    /// <summary>False once the clip has ended; its last values stay.</summary>
    public bool IsPlaying => _playing is not null;

    /// <summary>Plays a clip from its start. Its first picture shows at once, its calls come from the next frame on.</summary>
    public void Play(Clip clip)
    {
        (_playing, Time, _nextCall) = (clip, 0, 0);
        _plays++;
        clip.Show(Node, 0);
    }

    /// <summary>Leaves everything as it is.</summary>
    public void Stop() => _playing = null;

    void IAnimated.Advance(float seconds)
    {
        if (_playing is not { } clip)
            return;
        Time += seconds * Pace;
        for (; clip.Loops && clip.Length > 0 && Time >= clip.Length; (Time, _nextCall) = (Time - clip.Length, 0))
            if (!CallUpTo(clip, clip.Length))
                return;
        clip.Show(Node, MathF.Min(Time, clip.Length));
        if (CallUpTo(clip, Time) && Time >= clip.Length && !clip.Loops)
            Stop();
    }

    internal override void OnSwitched(bool isRunning)
    {
        Game.Animations.Set(this, isRunning);
        if (isRunning && Clip is not null)
            Play(Clip);
    }

    /// <summary>Makes the calls that are due; false when one of them stopped the clip or began another.</summary>
    private bool CallUpTo(Clip clip, float time)
    {
        var play = _plays;
        while (clip.CallAt(_nextCall, time) is { } call)
        {
            _nextCall++;
            Guarded.Run(Game.Log, () => call(Node));
            if (play != _plays || !IsPlaying || !IsAlive)
                return false;
        }
        return true;
    }
}

namespace Tovana.Modules.Ulvi.Common.Work;

/// <summary>Plays a list of small works, one after the other. It can be held and ended, and goes on wherever one likes.</summary>
public sealed class UlviWorker : Component
{
    public IReadOnlyList<UlviWork> works = [];
    public bool playOnStart;

    /// <summary>Whether it is over after the last work. Otherwise it holds there, until it is told where to go on.</summary>
    public bool playOnce;

    private CancellationTokenSource? _run;
    private int _next;

    public bool IsPlaying => _run is not null;

    /// <summary>Whether it holds: what moves already goes on.</summary>
    public bool IsPaused { get; private set; }

    public void Play() => PlayIndex(0);

    /// <summary>Goes on with this work, as soon as the one that is being done has ended.</summary>
    public void PlayIndex(int startIndex)
    {
        (_next, IsPaused) = (startIndex, false);
        if (IsPlaying)
            return;
        _run = new();
        Run(_run).Forget();
    }

    /// <summary>Begins with this work at once.</summary>
    public void Replay(int replayIndex = 0)
    {
        Stop();
        PlayIndex(replayIndex);
    }

    public void Stop()
    {
        var run = _run;
        (_run, IsPaused) = (null, false);
        run?.Cancel();
    }

    public void Pause() => IsPaused = IsPlaying;

    public void Resume() => IsPaused = false;

    /// <summary>Says which work comes next.</summary>
    public void SetWorkIndex(int index) => _next = index;

    /// <summary>Waits; while the worker holds, no time passes.</summary>
    public async Task DelaySeconds(float seconds, CancellationToken token)
    {
        for (var left = seconds; left > 0; left -= IsPaused ? 0 : Game.Clock.Step)
            await Wait.NextFrame(token);
    }

    protected override void OnStart()
    {
        if (playOnStart)
            Play();
    }

    protected override void OnDisable() => Stop();

    private async Task Run(CancellationTokenSource run)
    {
        using var end = run;
        try
        {
            while (_next < works.Count)
                await DoNext(run.Token);
        }
        finally
        {
            if (_run == run)
                _run = null;
        }
    }

    private async Task DoNext(CancellationToken token)
    {
        if (IsPaused)
            await Wait.While(() => IsPaused, token);
        var work = works[_next++];
        var done = work.WorkContents(this, token);
        if (work.IsSequential)
            await done;
        else
        {
            done.Forget();
            await Wait.NextFrame(token);
        }
        if (_next >= works.Count && !playOnce)
            (_next, IsPaused) = (works.Count - 1, true);
    }
}

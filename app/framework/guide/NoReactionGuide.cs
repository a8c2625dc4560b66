namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>
/// Watches for a child who does nothing. After a while it tells and shows what to do, and again each time the child stays idle.
/// Any reaction stops the hint and starts the count anew.
/// </summary>
public sealed class NoReactionGuide : Component
{
    /// <summary>Seconds for whoever may think that all is done.</summary>
    private const float HalfDone = 3.5f;

    private float _firstDelayDuration;
    private float _interval;
    private bool _isFirstShow;
    private Interact? _interact;
    private CancellationTokenSource? _cancellationTokenSource;

    /// <summary>A hint. It must stop when its token is cancelled.</summary>
    public delegate Task GuideDelegate(CancellationToken token);

    /// <summary>Whether the child rests after a part of its task, hasn't heard yet that there is more to do, and there are words for just that.</summary>
    internal Func<bool> isHalfDone = static () => false;

    /// <summary>The hints; all are given together.</summary>
    public event GuideDelegate? GuideEvent;

    public bool IsPlaying { get; private set; }
    public bool IsStopped { get; private set; } = true;

    /// <summary>Whether the child may act, and has nothing in hand.</summary>
    internal bool IsWatching => !IsStopped && _interact is { CanInteractAndNotInteracting: true };

    /// <summary>Whether the present hint is for somebody who keeps touching what leads nowhere.</summary>
    internal bool IsForTheBusy { get; private set; }

    /// <summary>How many hints were given since the child last did anything, with the one that goes on.</summary>
    public int Hints { get; private set; }

    /// <summary>Seconds without a reaction in which nobody spoke.</summary>
    public float elapsedTime { get; private set; }

    public static NoReactionGuide Create(Node parent, float interval, Interact? interact)
    {
        var guide = new Node("NoReactionGuide", parent).Add<NoReactionGuide>();
        guide.Init(interval, interact);
        return guide;
    }

    public void Init(float interval, Interact? interact)
    {
        SetInterval(interval);
        SetInteract(interact);
        (elapsedTime, IsStopped) = (0, true);
    }

    /// <summary>Watches another gate.</summary>
    public void SetInteract(Interact? interact)
    {
        if (_interact is not null)
            _interact.OnClickInteraction -= OnClickInteraction;
        _interact = interact;
        if (interact is not null)
            interact.OnClickInteraction += OnClickInteraction;
    }

    /// <summary>Begins to watch: the child may act now.</summary>
    public void StartDelayGuide()
    {
        (IsStopped, _isFirstShow) = (false, false);
        Restart();
    }

    /// <summary>Stops watching.</summary>
    public void StopDelayGuide()
    {
        IsStopped = true;
        Restart();
    }

    /// <summary>Shows something before anybody hesitates. The child's reaction ends it like a hint.</summary>
    public void ShowNow(GuideDelegate demonstration)
    {
        CancelGuide();
        Play(demonstration).Forget();
    }

    /// <summary>Gives a hint to somebody who keeps touching what leads nowhere. Only what is right ends it.</summary>
    /// <param name="hints">How many it has needed, with this one.</param>
    internal void HelpTheBusy(int hints)
    {
        (Hints, IsForTheBusy) = (hints, true);
        Play(GiveHints).Forget();
    }

    internal void EndHelpForTheBusy()
    {
        if (IsForTheBusy)
            Restart();
    }

    /// <summary>Seconds without a reaction before each hint.</summary>
    public void SetInterval(float seconds) => (_interval, _firstDelayDuration) = (seconds, seconds);

    /// <summary>Seconds before the first hint, when they differ. They count only until the child acts.</summary>
    public void SetFirstDelayDuration(float seconds) => _firstDelayDuration = seconds;

    public void ResetElapsedTime() => elapsedTime = 0;

    protected override void OnCreate() => Node.Add<VainTouches>();

    protected override void OnUpdate()
    {
        if (IsStopped)
            return;
        if (_interact is not { CanInteractAndNotInteracting: true })
        {
            // Whoever acts before the first hint has no need of an early one.
            _isFirstShow |= _interact is { CanInteract: true };
            Restart();
            return;
        }
        if (IsPlaying)
        {
            // Whoever begins to do something needs no hint any more.
            if (Game.Input.WentDown())
                React();
            return;
        }
        // Whoever listens doesn't hesitate.
        if (SoundManager.Current is { IsPlayingNar: true })
            return;
        // Whoever counts with its finger doesn't hesitate, either.
        elapsedTime = Game.Input.WentDown() ? 0 : elapsedTime + Game.Clock.Step;
        var wait = _isFirstShow ? _interval : _firstDelayDuration;
        if (elapsedTime < MathF.Min(wait, HalfDone) || (elapsedTime < wait && !isHalfDone()))
            return;
        _isFirstShow = true;
        Hints++;
        Play(GiveHints).Forget();
    }

    protected override void OnDestroy()
    {
        SetInteract(null);
        CancelGuide();
    }

    private void OnClickInteraction() => React();

    private void React()
    {
        if (!IsForTheBusy)
            Restart();
    }

    private void Restart()
    {
        (elapsedTime, Hints, IsForTheBusy) = (0, 0, false);
        CancelGuide();
    }

    private void CancelGuide() => CancellationTokenUtils.ClearTokenSource(ref _cancellationTokenSource);

    private async Task Play(GuideDelegate guide)
    {
        IsPlaying = true;
        try
        {
            await StartGuide(guide);
        }
        catch (OperationCanceledException)
        {
            // The child reacted: nothing is wrong.
        }
        finally
        {
            // Also after a failure, or the child would get no further hint.
            (IsPlaying, elapsedTime, IsForTheBusy) = (false, 0, false);
        }
    }

    private Task GiveHints(CancellationToken token) =>
        GuideEvent is { } hints ? Task.WhenAll(Array.ConvertAll(hints.GetInvocationList(), hint => ((GuideDelegate)hint)(token))) : Task.CompletedTask;

    private async Task StartGuide(GuideDelegate guide)
    {
        if (GameDataManager.Instance.IsCurrentEntryCompleted.CurrentValue)
        {
            FWDebug.LogWarning("The lecture is over: nobody is helped any more.");
            IsStopped = true;
            return;
        }
        CancelGuide();
        _cancellationTokenSource = new CancellationTokenSource();
        await guide(_cancellationTokenSource.Token);
    }
}

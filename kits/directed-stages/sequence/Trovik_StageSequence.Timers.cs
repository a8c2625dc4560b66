namespace Tovana.Modules.Common.Trovik;

/// <content>What happens again and again while the child hesitates.</content>
public partial class Trovik_StageSequence
{
    private readonly Dictionary<string, IdleTimer> _intervalSounds = [];
    private readonly Dictionary<string, IdleTimer> _intervalCallbacks = [];
    private readonly List<IdleTimer> _reachTimeCallbacks = [];

    /// <summary>Repeats a sound whenever the child has done nothing for so long.</summary>
    /// <param name="inInteractable">Whether only the child's turn counts.</param>
    /// <param name="timeResetPredicate">When this is true, the time counts from 0 again.</param>
    /// <param name="skipFirst">Whether it is heard at once, too.</param>
    public void PlaySoundInterval(string key, float interval, bool inInteractable = true, Func<bool>? timeResetPredicate = null, bool skipFirst = false)
    {
        if (skipFirst)
            PlaySound(key);
        if (!_intervalSounds.TryAdd($"{key}_{interval}", new(() => PlaySound(key), interval, inInteractable, timeResetPredicate)))
            FWDebug.LogError("This sound has such an interval already.");
    }

    /// <param name="key">The sound's key, "_" and its interval: "hurry_5".</param>
    public void StopIntervalSound(string key) => _intervalSounds.Remove(key);

    public void ClearIntervalSounds() => _intervalSounds.Clear();

    /// <summary>Calls this whenever the child has done nothing for so long.</summary>
    /// <param name="customKey">Its name; only one timer may have it.</param>
    public void IntervalCallback(Action callback, float interval, bool inInteractable = true, Func<bool>? timeResetPredicate = null, string? customKey = null)
    {
        if (!_intervalCallbacks.TryAdd(customKey ?? $"{interval}", new(callback, interval, inInteractable, timeResetPredicate)))
            FWDebug.LogError("There is such an interval already.");
    }

    public void ClearIntervalCallbacks() => _intervalCallbacks.Clear();

    /// <summary>Calls this once, when the child has done nothing for so long.</summary>
    public Trovik_StageSequence SetReachTimeCallback(Action action, float callTime, bool inInteract = true)
    {
        IdleTimer timer = null!;
        timer = new(Call, callTime, inInteract, null);
        _reachTimeCallbacks.Add(timer);
        return this;

        void Call()
        {
            _reachTimeCallbacks.Remove(timer);
            action();
        }
    }

    /// <summary>Repeats a sound, first after its own length, as long as this is true. Disposing the answer ends it, too.</summary>
    public IDisposable PlaySoundWhile(string key, Func<bool> whilePredicate, float durationOffset = 0)
    {
        var isOver = false;
        Repeat().Forget();
        return Disposable.Create(() => isOver = true);

        async Task Repeat()
        {
            var period = MathF.Max(0.1f, SoundLoader.GetAudioClipLengthFromKey(key) + durationOffset);
            while (!await Wait.Seconds(period, Lifetime.Token).Quietly() && !isOver && whilePredicate())
                PlaySound(key);
        }
    }

    private void Tick()
    {
        var isIdle = Stage.Interact is { CanInteractAndNotInteracting: true };
        foreach (var timer in _intervalSounds.Values.Concat(_intervalCallbacks.Values).Concat(_reachTimeCallbacks).ToArray())
            timer.Tick(Game.Clock.Step, isIdle);
    }

    private sealed class IdleTimer(Action call, float interval, bool onlyInTurn, Func<bool>? mustRestart)
    {
        private float _elapsed;

        public void Tick(float seconds, bool isIdle)
        {
            _elapsed = (onlyInTurn && !isIdle) || mustRestart?.Invoke() == true ? 0 : _elapsed + seconds;
            if (_elapsed < interval)
                return;
            _elapsed = 0;
            call();
        }
    }
}

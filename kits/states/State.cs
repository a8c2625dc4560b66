namespace Tovana.Modules.Common.Trovik;

/// <summary>What a <see cref="MainBase"/> does for a while.</summary>
public abstract class State
{
    private Type? _next;

    internal IStateListenerBase? Listener { get; set; }

    public abstract void Enter();

    /// <summary>Called in each frame, from the one in which it was entered.</summary>
    public virtual void Update() { }

    /// <summary>The same when all else has moved, also while the game is paused.</summary>
    public virtual void LateUpdate() { }

    public virtual void Exit() { }

    /// <summary>The game is gone, whichever state it was in.</summary>
    public virtual void OnDestroy() { }

    /// <summary>In the next frame that state has its turn.</summary>
    protected void Translate<T>() where T : State => _next = typeof(T);

    /// <summary>Whoever shows what happens; games may want more of them than all have in common.</summary>
    protected T GetListener<T>() where T : class, IStateListenerBase =>
        Listener as T ?? throw new InvalidOperationException($"Nobody shows what happens in {GetType().Name} as {typeof(T).Name}.");

    internal Type? TakeNext()
    {
        var next = _next;
        _next = null;
        return next;
    }
}

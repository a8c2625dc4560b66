namespace Tovana.Engine;

/// <summary>All created components of a game, and whose turn it is.</summary>
internal sealed class ComponentList
{
    private readonly HookList _updates = new(static component => component.Update());
    private readonly HookList _lateUpdates = new(static component => component.LateUpdate());
    private readonly HookList _fixedUpdates = new(static component => component.FixedUpdate());
    private readonly List<Component> _starting = [];
    private long _number;

    public long NextNumber() => ++_number;

    public void Add(Component component)
    {
        if (component.Hooks.Update)
            _updates.Add(component);
        if (component.Hooks.LateUpdate)
            _lateUpdates.Add(component);
        if (component.Hooks.FixedUpdate)
            _fixedUpdates.Add(component);
    }

    public void AwaitStart(Component component) => _starting.Add(component);

    /// <summary>Runs the start hooks of all that was enabled since; true when these enabled more.</summary>
    public bool Start()
    {
        var count = _starting.Count;
        for (var i = 0; i < count; i++)
            _starting[i].Start();
        _starting.RemoveRange(0, count);
        return _starting.Count > 0;
    }

    public void Update() => _updates.Run();
    public void LateUpdate() => _lateUpdates.Run();
    public void FixedUpdate() => _fixedUpdates.Run();

    /// <summary>Forgets what was destroyed.</summary>
    public void Sweep()
    {
        _updates.Sweep();
        _lateUpdates.Sweep();
        _fixedUpdates.Sweep();
    }
}

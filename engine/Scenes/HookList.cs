namespace Tovana.Engine;

/// <summary>The components that have one hook, by order number, then by creation.</summary>
internal sealed class HookList(Action<Component> hook)
{
    private static readonly Comparison<Component> s_order = static (a, b) =>
        a.Hooks.Order != b.Hooks.Order ? a.Hooks.Order.CompareTo(b.Hooks.Order) : a.Number.CompareTo(b.Number);

    private readonly List<Component> _components = [];
    private bool _isSorted = true;
    private bool _isRunning, _isSweepDue;

    public void Add(Component component)
    {
        _isSorted &= _components.Count == 0 || s_order(_components[^1], component) < 0;
        _components.Add(component);
    }

    public void Run()
    {
        if (!_isSorted)
            _components.Sort(s_order);
        _isSorted = true;
        _isRunning = true;
        var count = _components.Count;
        for (var i = 0; i < count; i++)
        {
            var component = _components[i];
            if (component.IsRunning && component.IsStarted)
                component.Guard(component, hook);
        }
        _isRunning = false;
        if (_isSweepDue)
            Sweep();
    }

    /// <summary>Forgets what was destroyed. A hook may destroy others, so while hooks run the list keeps its places.</summary>
    public void Sweep()
    {
        _isSweepDue = _isRunning;
        if (!_isRunning)
            _components.RemoveAll(static component => !component.IsAlive);
    }
}

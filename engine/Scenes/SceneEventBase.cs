namespace Tovana.Engine;

/// <summary>What all scene events share: handlers from code first, then those that the scene bound.</summary>
public abstract class SceneEventBase
{
    private const string Name = "Scene event";

    private Action<object?>[] _handlers = [];
    private Binding[] _bindings = [];

    /// <summary>How many handlers hear of it.</summary>
    public int Count => _handlers.Length + _bindings.Length;

    public void Clear() => _handlers = [];

    internal void CopyTo(SceneEventBase copy, Func<object, object> map) =>
        copy._bindings = Array.ConvertAll(_bindings, binding => binding with { Target = map(binding.Target) });

    private protected IDisposable Add(Action<object?> handler)
    {
        _handlers = [.. _handlers, handler];
        return Disposable.Create(() => _handlers = [.. _handlers.Where(other => other != handler)]);
    }

    private protected void AddBound(object target, Action<object, object?> call) => _bindings = [.. _bindings, new Binding(target, call)];

    private protected void Raise(object? value)
    {
        // The arrays never change, so handlers may come and go meanwhile.
        foreach (var handler in _handlers)
            Guarded.Tell(handler, value, static (handler, value) => handler(value), Name);
        foreach (var (target, call) in _bindings)
            if (target.Alive())
                Guarded.Tell(call, (target, value), static (call, news) => call(news.target, news.value), Name);
    }

    private readonly record struct Binding(object Target, Action<object, object?> Call);
}

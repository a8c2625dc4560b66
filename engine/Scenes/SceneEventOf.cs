namespace Tovana.Engine;

/// <summary>Something that happens in a scene and carries a value.</summary>
public sealed class SceneEvent<TValue> : SceneEventBase
{
    /// <summary>Calls this each time until the result is disposed.</summary>
    public IDisposable Subscribe(Action<TValue> handler) => Add(value => handler((TValue)value!));

    /// <summary>Calls a component's method each time.</summary>
    public SceneEvent<TValue> Bind<T>(T target, Action<T, TValue> call) where T : class
    {
        AddBound(target, (to, value) => call((T)to, (TValue)value!));
        return this;
    }

    public void Raise(TValue value) => Raise((object?)value);
}

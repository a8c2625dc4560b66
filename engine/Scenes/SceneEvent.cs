namespace Tovana.Engine;

/// <summary>
/// Something that happens in a scene. Code subscribes with <see cref="Subscribe"/>; a scene binds the methods of its
/// components, and copies of a node take these along.
/// </summary>
public sealed class SceneEvent : SceneEventBase
{
    /// <summary>Calls this each time until the result is disposed.</summary>
    public IDisposable Subscribe(Action handler) => Add(_ => handler());

    /// <summary>Calls a component's method each time.</summary>
    public SceneEvent Bind<T>(T target, Action<T> call) where T : class
    {
        AddBound(target, (to, _) => call((T)to));
        return this;
    }

    public void Raise() => Raise(null);
}

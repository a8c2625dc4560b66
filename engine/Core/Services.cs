namespace Tovana.Engine;

/// <summary>What the app itself keeps for the length of a run, one of each class.</summary>
public sealed class Services(Log log) : IDisposable
{
    private readonly Dictionary<Type, object> _services = [];

    /// <summary>The service of this class, or null.</summary>
    public T? Find<T>() where T : class => _services.GetValueOrDefault(typeof(T)) as T;

    /// <summary>The service of this class, made at the first call.</summary>
    public T Get<T>() where T : class, new() => Find<T>() ?? Set(new T());

    /// <summary>Puts a service in its class's place.</summary>
    public T Set<T>(T service) where T : class
    {
        _services[typeof(T)] = service;
        return service;
    }

    public void Remove<T>() where T : class => _services.Remove(typeof(T));

    public void Dispose()
    {
        foreach (var service in _services.Values.OfType<IDisposable>().ToArray())
            Guarded.Run(log, service.Dispose);
        _services.Clear();
    }
}

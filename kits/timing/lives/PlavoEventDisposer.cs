/*
 * Runs one delegate on construction and the other at the first Dispose, after which the emptied
 * field makes further calls do nothing.
 */
namespace Tovana.Modules.Common.Plavo.PlavoDispose;

/// <summary>Listens to an event until it is disposed.</summary>
public sealed class PlavoEventDisposer : IDisposable
{
    private Action? _removeHandler;

    public PlavoEventDisposer(Action addHandler, Action removeHandler)
    {
        addHandler();
        _removeHandler = removeHandler;
    }

    public void Dispose()
    {
        _removeHandler?.Invoke();
        _removeHandler = null;
    }
}

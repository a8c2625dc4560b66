namespace Tovana.Common.Script.Common;

/// <summary>What all plain singletons share.</summary>
public abstract class BaseSingleton
{
    /// <summary>Told at every initialisation, also when the instance was there already.</summary>
    protected internal virtual void OnInitialized() { }
}

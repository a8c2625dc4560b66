namespace Tovana.Common.Script.Manager;

/// <summary>A plain singleton that the root manager starts and stops.</summary>
public abstract class Manager<T> : Singleton<T> where T : BaseSingleton, new()
{
    public abstract void Reset();
    public abstract void Terminate();
}

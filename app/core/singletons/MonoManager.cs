namespace Tovana.Common.Script.Manager;

/// <summary>A singleton on a node that the root manager starts and stops.</summary>
public abstract class MonoManager<TInst, TDestroy> : MonoSingleton<TInst, TDestroy>
    where TInst : BaseMonoSingleton, new()
    where TDestroy : DestroyType
{
    /// <summary>Brings the manager into its first working state; also called again on a living one.</summary>
    public abstract void Reset();

    /// <summary>Releases what the manager holds.</summary>
    public abstract void Terminate();
}

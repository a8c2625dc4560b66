namespace Tovana.Modules.Programming.CodingAction;

/// <summary>Something in the scene beside the script: the child may touch it, and the script may change it.</summary>
public interface IWorldObject
{
    /// <summary>As at the beginning.</summary>
    void Reset();

    /// <summary>Stands still, for the photo.</summary>
    void Pause();

    void LockInput(bool enable);
}

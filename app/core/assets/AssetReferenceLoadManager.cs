namespace Tovana.Common.Script.Manager;

/// <summary>
/// The door to everything that is loaded by address or label: scenes, pictures, sounds, tables. What it begins can be awaited;
/// whoever gives a callback is told before that, in the same frame.
/// </summary>
public sealed partial class AssetReferenceLoadManager : MonoManager<AssetReferenceLoadManager, DontDestroyable>
{
    public override void Reset() { }

    public override void Terminate() { }

    /// <summary>Watches an operation frame by frame; one that has ended already is told at once.</summary>
    private static async Task<T> Watch<T>(AssetOperation<T> operation, Action<float>? progressAction, Action<T?>? completeAction)
    {
        while (!operation.IsDone)
        {
            progressAction?.Invoke(operation.Progress);
            await Wait.NextFrame();
        }
        completeAction?.Invoke(operation.Result);
        return await operation.Task;
    }
}

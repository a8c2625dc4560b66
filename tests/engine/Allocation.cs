namespace Tovana.Engine.Tests;

/// <summary>What something takes of the memory each time it happens.</summary>
internal static class Allocation
{
    /// <summary>The least of five tries: when memory is tidied for other tests that run meanwhile, a few bytes are counted to this thread, and buffers that are kept for later may have to be made once more.</summary>
    public static long Of(Action action) => Enumerable.Range(0, 5).Min(_ =>
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    });
}

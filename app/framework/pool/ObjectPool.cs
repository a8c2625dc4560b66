namespace Tovana.Common.Script.BaseFramework.ObjectPool;

/// <summary>Keeps things for use again instead of making new ones. The one that came back last goes out first.</summary>
public class ObjectPool<T>(Func<T> create) : IDisposable where T : class
{
    protected readonly Stack<T> waitingItems = new();
    protected readonly List<T> usingItems = [];

    /// <summary>Makes this many in advance.</summary>
    public void CreateDefaultCapacity(int count)
    {
        for (var i = 0; i < count; i++)
            Push(create());
    }

    public virtual T Pop()
    {
        var item = waitingItems.TryPop(out var waiting) ? waiting : create();
        usingItems.Add(item);
        return item;
    }

    /// <summary>Takes a thing back; a second return of the same changes nothing.</summary>
    public virtual void Push(T item)
    {
        usingItems.Remove(item);
        if (!waitingItems.Contains(item))
            waitingItems.Push(item);
    }

    public virtual void ReturnAllObjectsToPool()
    {
        foreach (var item in usingItems.ToArray())
            Push(item);
    }

    public virtual void Dispose()
    {
        waitingItems.Clear();
        usingItems.Clear();
        GC.SuppressFinalize(this);
    }
}

namespace Tovana.Common.Script.BaseFramework.ObjectPool;

/// <summary>Keeps copies of a template; those that wait sleep below the parent.</summary>
public class ComponentPool<T>(Func<T> create, Node itemParent) : ObjectPool<T>(create) where T : Component
{
    public static ComponentPool<T> Create(T template, Node parent, int defaultCapacity = 0)
    {
        var pool = new ComponentPool<T>(() => template.Copy(parent), parent);
        pool.CreateDefaultCapacity(defaultCapacity);
        return pool;
    }

    public override T Pop()
    {
        var item = base.Pop();
        item.Node.IsSwitchedOn = true;
        return item;
    }

    public override void Push(T item)
    {
        base.Push(item);
        item.Node.IsSwitchedOn = false;
        item.Node.Parent = itemParent;
    }

    public override void Dispose()
    {
        foreach (var item in waitingItems.Concat(usingItems))
            if (item.IsAlive)
                item.Node.Destroy();
        base.Dispose();
    }
}

namespace Tovana.VaskLab;

/// <summary>Goes through a list step by step, with a pause between the items: buttons that appear one after the other.</summary>
public sealed class VaskIntervalLooper : IDisposable
{
    private readonly VaskDelayCall _delayCall = new();

    /// <param name="action">Gets the item, its index, and whether it is the last.</param>
    public void Run<T>(IReadOnlyList<T> list, float intervalSec, Action<T, int, bool> action)
    {
        var last = list.Count - 1;
        for (var i = 0; i <= last; i++)
        {
            var index = i;
            _delayCall.Add(index * intervalSec, () => action(list[index], index, index == last));
        }
    }

    public void Dispose() => _delayCall.Dispose();
}

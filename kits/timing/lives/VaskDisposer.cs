namespace Tovana.VaskLab;

/// <summary>Keeps things that end together, in the order in which they came. It can be filled again afterwards.</summary>
public sealed class VaskDisposer : IDisposable
{
    private List<IDisposable> _list = [];

    /// <summary>Gives the thing back, so that it can be made and kept in one go.</summary>
    public T Add<T>(T item) where T : IDisposable
    {
        _list.Add(item);
        return item;
    }

    /// <summary>A tween ends where it is, without what was to follow.</summary>
    public IDisposable Add(Tween tween) => Add(Disposable.Create(tween.Kill));

    /// <summary>Lets go of a thing without ending it.</summary>
    public void Remove(IDisposable item) => _list.Remove(item);

    /// <summary>Ends everything, also when one of them fails; its error follows then.</summary>
    public void Dispose()
    {
        var (ending, errors) = (_list, new List<Exception>());
        // What the ending things add is kept for the next time.
        _list = [];
        foreach (var item in ending)
        {
            try
            {
                item.Dispose();
            }
            catch (Exception error)
            {
                errors.Add(error);
            }
        }
        if (errors.Count > 0)
            System.Runtime.ExceptionServices.ExceptionDispatchInfo.Throw(errors[0]);
    }
}

namespace Tovana.Engine;

/// <summary>Runs code of others: an error is logged with its trace, and the rest goes on.</summary>
internal static class Guarded
{
    /// <summary>Tells all who listen, even when one of them fails.</summary>
    public static void Tell<TListener, TNews>(TListener? listeners, TNews news, Action<TListener, TNews> tell, string? where = null) where TListener : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                tell(listener, news);
            }
            catch (Exception error)
            {
                Game.Current.Log.Exception(error, where);
            }
        }
    }

    public static void Run(Log log, Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            log.Exception(error);
        }
    }
}

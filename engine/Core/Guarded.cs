namespace Tovana.Engine;

/// <summary>Runs code of others: an error is logged with its trace, and the rest goes on.</summary>
internal static class Guarded
{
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

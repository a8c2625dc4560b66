namespace Tovana.Engine;

/// <summary>Ways to deal with a task without awaiting it.</summary>
public static class TaskExtensions
{
    /// <summary>Lets the task run on its own: an error is logged at once, a cancellation passes silently.</summary>
    public static void Forget(this Task task)
    {
        var log = Game.Current.Log;
        if (task.IsCompleted)
            Report(task, log);
        else
            task.ContinueWith(Report, log, CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
    }

    private static void Report(Task task, object? log)
    {
        if (task.Exception is not { } errors)
            return;
        foreach (var error in errors.Flatten().InnerExceptions)
            ((Log)log!).Exception(error);
    }
}

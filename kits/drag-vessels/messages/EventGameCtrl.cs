namespace Tovana.Modules.Common.Holvan;

/// <summary>Says by messages what has happened. They are told at the end of the frame, in their order, when everything has moved.</summary>
public abstract class EventGameCtrl : Component
{
    private List<Action> _schedule = [];

    /// <summary>Hears the name of each message, and what comes with it.</summary>
    public event Action<string, Data?>? onEvent;

    protected void invoke(string name, Data? data = null) => _schedule.Add(() => onEvent?.Invoke(name, data));

    protected void invoke(string name, int arg) => invoke(name, new Data<int>(arg));

    protected void invoke(string name, bool arg) => invoke(name, new Data<bool>(arg));

    protected override void OnLateUpdate() => Tell(ref _schedule);

    /// <summary>Whatever is said meanwhile waits for the next frame.</summary>
    private protected static void Tell(ref List<Action> schedule)
    {
        if (schedule.Count == 0)
            return;
        var calls = schedule;
        schedule = [];
        foreach (var call in calls)
            call();
    }
}

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript;

/// <summary>Something on the map for which the script has to do its action, once.</summary>
public abstract class PlavoEventScript_EventObject : Component
{
    /// <summary>Where it stands.</summary>
    public (int X, int Y) tileIndex;

    public bool IsEventInvoked { get; private set; }

    public void InvokeEvent()
    {
        IsEventInvoked = true;
        OnInvoke();
    }

    public void ResetObject()
    {
        IsEventInvoked = false;
        OnReset();
    }

    /// <summary>A lamp lights, a fire goes out.</summary>
    protected abstract void OnInvoke();

    protected abstract void OnReset();
}

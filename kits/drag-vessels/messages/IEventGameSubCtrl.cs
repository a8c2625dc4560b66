namespace Tovana.Modules.Common.Holvan;

/// <summary>One of the controllers of a game. It can also send messages to itself, which come after all events of the frame.</summary>
public abstract class IEventGameSubCtrl : EventGameCtrl
{
    private List<Action> _message = [];

    /// <summary>Hears what is sent to this controller.</summary>
    protected Action<string, Data?>? onMessage;

    /// <summary>The controller above has found this one.</summary>
    public virtual void setParent(IEventGameRootCtrl parent) { }

    /// <summary>The game begins.</summary>
    public virtual void begin() { }

    /// <summary>The game begins anew.</summary>
    public virtual void restart(Data? param) { }

    public void sendMessage(string name, Data? data = null) => _message.Add(() => onMessage?.Invoke(name, data));

    public void sendMessage(string name, int arg) => sendMessage(name, new Data<int>(arg));

    public void sendMessage(string name, bool arg) => sendMessage(name, new Data<bool>(arg));

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        Tell(ref _message);
    }
}

namespace Tovana.Modules.Common.Holvan;

/// <summary>The controller of a game: it begins all those below it.</summary>
public abstract class IEventGameRootCtrl : EventGameCtrl
{
    /// <summary>The part of a message before its first dot: "stage" of "stage.start".</summary>
    public static string castMainMsg(string msg) => msg.Split('.')[0];

    /// <summary>The part behind the first dot: "start" of "stage.start"; all of a message without one.</summary>
    public static string castSubMsg(string msg) => msg.Split('.') is [_, var sub, ..] ? sub : msg;

    protected void invoke(string name, bool isState, int value) => invoke(name, new Data<bool, int>(isState, value));

    /// <summary>Begins the game anew.</summary>
    protected void RestartAll(Data? param = null)
    {
        foreach (var below in Node.FindAll<IEventGameSubCtrl>())
            below.restart(param);
    }

    protected override void OnStart()
    {
        var all = Node.FindAll<IEventGameSubCtrl>().ToArray();
        foreach (var below in all)
            below.setParent(this);
        foreach (var below in all)
            below.begin();
    }
}

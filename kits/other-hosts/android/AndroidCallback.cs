namespace Tovana.Common.Script.Manager.API.NativeAPI;

/// <summary>
/// What the host calls when it has an answer: the one method of one of its interfaces. It may do so on any thread; the app hears of it on its own.
/// </summary>
public abstract class AndroidCallback(string interfaceName, Delegate completeHandler)
{
    private readonly GameThread _thread = Game.Current.Thread;

    /// <summary>The full name of the interface that the host expects.</summary>
    public string InterfaceName { get; } = $"{NativeAPI_Android.NativeAPIConst.PluginName}.{interfaceName}";

#pragma warning disable IDE1006 // The host calls it by this name.
    public void onComplete(params object?[] answers) => _thread.Post(() => completeHandler.DynamicInvoke(answers));
#pragma warning restore IDE1006
}

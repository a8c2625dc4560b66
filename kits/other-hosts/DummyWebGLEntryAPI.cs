namespace Tovana.Common.Script.Manager.API;

/// <summary>Stands in for a web page while there is none: the log shows what the page would be told.</summary>
public sealed class DummyWebGLEntryAPI : WebNotices
{
    protected override void Tell(string notice, params IReadOnlyList<string> details) => Game.Log.Info($"{nameof(DummyWebGLEntryAPI)} {notice}");
}

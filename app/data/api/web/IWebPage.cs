namespace Tovana.Common.Script.Manager.API;

/// <summary>The web page around the app. A program that runs in one puts it among the game's services.</summary>
public interface IWebPage
{
    void Tell(string notice, params IReadOnlyList<string> details);
}

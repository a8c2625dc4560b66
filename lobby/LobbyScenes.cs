using Tovana.Lobby.Entry.Script;
using Tovana.Lobby.Intro.Script;

namespace Tovana.Lobby;

/// <summary>The scenes around the lectures.</summary>
public static class LobbyScenes
{
    /// <summary>Makes them known to a game, before the app starts in it.</summary>
    public static void AddTo(Game game)
    {
        EntryScene.AddTo(game);
        HomeMainScene.AddTo(game);
        IntroScene.AddTo(game);
    }
}

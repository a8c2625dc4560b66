using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace Tovana.Lobby.Entry.Script;

/// <summary>The first scene of the app, which is there before anything else.</summary>
public static class EntryScene
{
    private const string Name = "Entry";

    public static void AddTo(Game game) => game.Assets.Add(Name, static () => new SceneSource(Name, static _ => Build()), Name);

    /// <summary>Starts the app with it; everything that it may load has to be known.</summary>
    public static async Task Open(Game game) => game.Scenes.Active = await game.Scenes.Load(Name);

    private static void Build()
    {
        SceneBasics.Add();
        var canvas = UiNodes.Canvas(Name);
        canvas.Node.Add<CanvasResolution>();
        canvas.Node.Add<EntryMain>();
    }
}

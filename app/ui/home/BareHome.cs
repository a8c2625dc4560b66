using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace Tovana.Common.Script.Manager.Home;

/// <summary>A home with nothing in it, so that a lecture that is played without the home screen has somewhere to go afterwards.</summary>
public sealed class BareHome : AbstractEntry
{
    private const string SceneName = "HomeMain";

    /// <summary>Takes the home screen's place when there is none.</summary>
    public static void AddTo(Game game)
    {
        if (game.Assets.Find(typeof(SceneSource), SceneName).Count == 0)
            game.Assets.Add(SceneName, static () => new SceneSource(SceneName, static _ => Build()), SceneName);
    }

    protected override void OnCreate() => Open().Forget();

    protected override void ShowCloseButton() { }

    private static void Build()
    {
        SceneBasics.Add();
        new Node(nameof(BareHome)).Add<BareHome>();
    }

    private async Task Open()
    {
        await InitializeEntry(SceneName);
        SceneReadyComplete();
    }
}

using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace Tovana.Lobby.Intro.Script;

/// <summary>Greets a child who is new here, with a telephone call.</summary>
public static class IntroScene
{
    public static void AddTo(Game game)
    {
        game.Assets.Add(IntroEntry.Name, static () => new SceneSource(IntroEntry.Name, static _ => Build()), AssetLabels.Of(IntroEntry.Name));
        SoundSheet.Of(typeof(IntroScene).Assembly, IntroEntry.Name).AddTo(game, IntroEntry.Name);
    }

    private static void Build()
    {
        var scene = new LectureScene<IntroEntry, ShareData, StageBase>(IntroEntry.Name);
        scene.Stage<Intro_Stage>(stage => (stage.introEntry, stage.noReactionGuideAttachMindSet) = (scene.Entry, false));
    }
}

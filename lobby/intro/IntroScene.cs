using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom.Stage;

namespace Tovana.Lobby.Intro.Script;

/// <summary>Greets a child who is new here, with a film.</summary>
public static class IntroScene
{
    public static void AddTo(Game game)
    {
        Storyboard.Add(game, IntroStory.Name, IntroStory.Write);
        game.AddLecture<IntroEntry, VideoShareData, StageBase>(IntroEntry.Name, [], static scene =>
            scene.Stage<VideoStage>(static stage => stage.videoInfo = new(IntroStory.Name)));
    }
}

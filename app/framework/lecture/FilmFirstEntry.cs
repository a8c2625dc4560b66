using Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom.Stage;

namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>The entry of a lecture that begins with a film. Its music begins with the first game, so that the film is heard alone.</summary>
public sealed class FilmFirstEntry : BasicEntry
{
    protected override void PlayBGM() { }

    protected override void OnStageTransitionStart(StageBase? beforeStage, StageBase afterStage)
    {
        base.OnStageTransitionStart(beforeStage, afterStage);
        if (beforeStage is VideoStage)
            SoundLoader.PlayBgm();
    }
}

using Tovana.Common.Script.BaseFramework.Video;

namespace Tovana.Modules.Common.Plavo;

/// <summary>
/// The entry of a lecture that tells its story in films. It starts no music, and tries a film again that can't be shown; when that doesn't
/// help, the lecture goes on without it.
/// </summary>
public class PlavoVideoEntry : EntryBase<StageBase>
{
    public const int MaxVideoReloadCount = 5;

    private VideoStage? _currentVideoStage;
    private int _videoLoadFailCount;

    protected override void PlayBGM() { }

    protected override void OnStageTransitionStart(StageBase? beforeStage, StageBase afterStage)
    {
        base.OnStageTransitionStart(beforeStage, afterStage);
        // One that is tried again keeps its count.
        if (beforeStage == afterStage || afterStage is not VideoStage film)
            return;
        (_currentVideoStage, _videoLoadFailCount) = (film, 0);
        film.OnVideoPlayFail -= TryAgain;
        film.OnVideoPlayFail += TryAgain;
    }

    private void TryAgain(MediaPlayerData film) => OnVideoPlayFail(film).Forget();

    private async Task OnVideoPlayFail(MediaPlayerData film)
    {
        film.LogError();
        await Wait.EndOfNextFrame(Lifetime.Token);
        if (_videoLoadFailCount++ >= MaxVideoReloadCount)
        {
            _currentVideoStage!.CompleteStage();
            return;
        }
        var controller = stageGroupStack.Peek().StageController;
        controller.UnloadAllLoadedStage();
        controller.StartStage(controller.StageContainer.GetStageIndexInContainer(_currentVideoStage));
    }
}

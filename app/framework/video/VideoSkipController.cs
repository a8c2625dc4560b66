/*
 * Decides once, when the entry is initialised, whether the videos of the current scene may be
 * skipped, and then follows the play state of each stage that reports one. Playing shows the skip
 * button if the stage agrees; another state, or the start of the next transition, hides it. A
 * press reaches the stage kept in _currentSkippableStage. OnInitializeEntry has to run before the
 * transitions, since until then _canSkip is false and they do nothing.
 */
using Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom.Stage;

namespace Tovana.Common.Script.BaseFramework.Video;

/// <summary>Offers to skip the video that plays, to a child who may. It stands below the lecture's entry.</summary>
public sealed class VideoSkipController : Component, IStageEventObserver
{
    public EVideoSkipCondition videoSkipCondition = EVideoSkipCondition.LectureComplete;

    private IStageSkipController? _stageSkipController;
    private ISkippableStage? _currentSkippableStage;
    private IDisposable? _videoPlayStateSubscribe;
    private bool _canSkip;
    private bool _isShowingSkipButton;

    public EVideoSkipCondition VideoSkipCondition => videoSkipCondition;

    private static GameDataManager Data => GameDataManager.Instance;

    private static bool IsSchoolCourse => Data.IsNotLoginUser() || Data.UserInfo.level?.current?.code == KidLevel.SchoolCourse;

    /// <summary>Whether the videos of a laboratory lecture can be skipped.</summary>
    public static bool GetExpSkipCondition() => IsSchoolCourse || (Data.CurrentSceneDataInfo?.IsCompleted ?? false);

    public void OnInitializeEntry(AbstractEntry entry)
    {
        _stageSkipController = entry;
        // CanSkip may call UseSkipButton on the entry, so _stageSkipController must be set by now.
        // Without scene data nothing can be skipped.
        _canSkip = Data.CurrentSceneDataInfo is { } scene && CanSkip(scene);
        _stageSkipController.OnSkip.Subscribe(_ =>
        {
            _currentSkippableStage?.Skip();
            _stageSkipController.HideSkipButton();
        }).AddTo(this);
    }

    public void OnStageTransitionStart(StageBase? beforeStage, StageBase afterStage)
    {
        if (!_canSkip)
            return;
        // The old stage's subscription ends first, so that a late Playing from it can't bring the
        // button back after Hide.
        _videoPlayStateSubscribe?.Dispose();
        // A choice ends a film, too.
        Hide();
        // Skip(1) drops the first value to arrive, so OnPlayState hears from the second on.
        if (afterStage is IVideoPlayStateObservable video)
            _videoPlayStateSubscribe = video.PlayState.Skip(1).Subscribe(state => OnPlayState(afterStage, state)).AddTo(afterStage);
    }

    public void OnStartStage(ISharedStageData stageData) { }

    private bool CanSkip(SceneDataInfo scene)
    {
        // A code such as "E12" leaves videoSkipCondition out of account; a missing code, or one
        // with a small "e", goes on to the switch.
        if (scene.courseCode?.StartsWith('E') ?? false)
            return GetExpSkipCondition();
        return videoSkipCondition switch
        {
            EVideoSkipCondition.LecturePlayed => _stageSkipController!.UseSkipButton(),
            EVideoSkipCondition.LectureComplete => scene.IsCompleted,
            _ => false,
        };
    }

    private void OnPlayState(StageBase stage, EVideoPlayState state)
    {
        if (state == EVideoPlayState.Playing)
        {
            // The stage is asked again at each Playing, so its answer may change between two
            // films.
            if (stage is not ISkippableStage { CanSkip: true } skippable)
                return;
            (_currentSkippableStage, _isShowingSkipButton) = (skippable, true);
            _stageSkipController!.ShowSkipButton();
            Game.Log.Info($"The button appears: {stage.Node.Name}");
            return;
        }
        Hide();
        Game.Log.Info($"The button hides: {stage.Node.Name}");
    }

    private void Hide()
    {
        // A skip button that this controller didn't show stays as it is.
        if (_isShowingSkipButton)
            _stageSkipController!.HideSkipButton();
        (_currentSkippableStage, _isShowingSkipButton) = (null, false);
    }
}

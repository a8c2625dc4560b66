namespace Tovana.Modules.Common.Fennik;

/// <summary>The entry of a mission: a story in films, with games between them. Its stages start their music, and its last one says goodbye.</summary>
public class FennikExpEntry : EntryBase<StageBase>
{
    private const float FirstSeconds = 0.5f;

    protected FennikExpShareData expShare => (FennikExpShareData)shareData;

    /// <summary>From the farewell on nobody leaves by mistake.</summary>
    public void HideCloseButton() => HideButton(CommonUIButtonType.CloseButton, isAnimation: false);

    /// <summary>The same while a film still runs: one sees it go.</summary>
    public void SlideCloseButtonAway() => HideButton(CommonUIButtonType.CloseButton, isAnimation: true);

    /// <summary>The first film is ready before the child sees anything.</summary>
    protected override async Task InitializeAsync()
    {
        await base.InitializeAsync();
        if (expShare.camUI is { } camera)
            await camera.Init();
        if (expShare.videoFileLists_1 is [var first, ..])
            await expShare.videoPool.GetPoolInVideo(first.videoName, Lifetime.Token);
    }

    /// <summary>A mission has marks of its own.</summary>
    protected override void SettingStageStateView() { }

    protected override void PlayBGM() { }

    /// <summary>Stages of other kits don't light their mark themselves.</summary>
    protected override void OnStageStart(ISharedStageData stageData)
    {
        var stage = (stageData as Component)?.Node;
        stage?.Get<NextMark>()?.Light(expShare);
        if (stage?.Get<NoMusic>() is not null)
            SoundLoader.StopBGM();
        // A film ends the music, and stages of other kits know nothing of films.
        else if (stageData is not FennikExpStage && !SoundManager.Instance.IsPlayingBGM)
            SoundLoader.PlayBgm();
        base.OnStageStart(stageData);
    }

    /// <summary>A photo goes into the record of the child's works.</summary>
    protected override Task HandOver() => expShare.ImageSaveWorker.PostCourseWork();

    protected override void ShowCloseButton() => DelayCallUtils.DelayCall(FirstSeconds + Exp_TweenAni.XBtnStartWaitTime, base.ShowCloseButton).AddTo(this);

    protected override Task ShowLectureParticleCompleteView() => Wait.NextFrame(Lifetime.Token);
}

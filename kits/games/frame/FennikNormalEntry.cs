namespace Tovana.Modules.Common.Fennik;

/// <summary>The entry of a lecture whose shared data runs one game through all stages.</summary>
public class FennikNormalEntry : EntryBase<StageBase>
{
    private const float MusicFade = 2;

    /// <summary>Whether the scene's music begins with the first stage; else the game starts it.</summary>
    public bool isStartBgm;

    /// <summary>Whether the marks of the stages are shown.</summary>
    public bool isShowStage = true;

    public FennikNormalShareData? normalShare { get; private set; }

    /// <summary>Shows or hides the marks of the stages at once.</summary>
    public void SetStageUI(bool isShow) => (isShow ? ShowStageStateView(0) : HideStageStateView(0)).Forget();

    /// <summary>Ends the lecture as finished, whatever stage plays.</summary>
    public void AllClear() => ForcedCompleteEntry(isCompleted: true);

    /// <summary>Ends the lecture as if the child had left it.</summary>
    public void ExitGame() => OnCloseButtonClick(resourceCode);

    protected override void SettingStageStateView()
    {
        if (isShowStage)
            base.SettingStageStateView();
    }

    protected override Task InitializeAsync()
    {
        normalShare = (FennikNormalShareData)shareData;
        (normalShare.normalEntry, normalShare.courseCode) = (this, sceneDataInfo?.courseCode ?? resourceCode);
        normalShare.AfterInitialize();
        return base.InitializeAsync();
    }

    protected override void StartRootStage()
    {
        base.StartRootStage();
        if (isStartBgm)
            SoundLoader.PlayBgm(MusicFade);
    }

    protected override void PlayBGM() { }
}

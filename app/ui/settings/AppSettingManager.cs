using Tovana.Common.Script.Manager.AppSetting.LockLecture;

namespace Tovana.Common.Script.Manager.AppSetting;

/// <summary>The parents' limit on how much a child plays. It holds until they change it, also over a restart.</summary>
public sealed class AppSettingManager : MonoManager<AppSettingManager, DontDestroyable>
{
    /// <summary>Whether the lock or its settings lie over everything else: then the keys are theirs.</summary>
    public bool IsShown => Lock.IsShown;

    /// <summary>Whether the child hears that it is nearly over. A lecture begins afterwards.</summary>
    public bool IsTelling => Lock.IsTelling;

    /// <summary>Whether the app only begins: a limit of time that is over by then is told when the child is at home.</summary>
    public bool IsGreeting { get; set; }

    private LockLectureContainer Lock => Node.GetOrAdd<LockLectureContainer>();

    public override void Reset() => Lock.Remember();

    public override void Terminate() { }

    /// <summary>The largest number there is without a limit.</summary>
    public int GetRemainingPlayableLectureCountOnLockMode() => GameDataManager.Instance.appSettingLockInfo.RemainingCount;

    public void LockCountCheck(ELockCountCheckType lockCountCheckType)
    {
        if (lockCountCheckType == ELockCountCheckType.ShowPopup)
            Lock.LockCountCheck();
        else if (lockCountCheckType == ELockCountCheckType.ShowToast)
            Lock.LockCountCheckToast();
    }

    public void UpdateLockCount() => Lock.UpdateLockCount();

    /// <summary>Locks the app until a parent changes the limit.</summary>
    public void ShowLockViewContent(AppSettingLockInfo appSettingLockInfo) => Lock.ShowLockViewContent(appSettingLockInfo);

    /// <summary>Opens the limit's settings for a parent who has proved to be one.</summary>
    public void ShowAppSetting(AppSettingOption appSettingOption)
    {
        if (appSettingOption.contentType == AppSettingContentType.LockLecture)
            Lock.Show(isParentCheck: false).Forget();
    }

    /// <summary>Opens the limit's settings, for a child's fingers behind the question for grown-ups; ends when they are closed.</summary>
    public Task OpenSettings(bool isParentCheck) => Lock.Show(isParentCheck);

    /// <summary>Another child plays, to whom the family's limit gives as much as to the one before.</summary>
    public void BeginLimitAnew() => Lock.BeginAnew();
}

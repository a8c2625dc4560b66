using Tovana.Common.Script.Manager.AppSetting.LockLecture;

namespace Tovana.Common.Script.Manager.AppSetting;

/// <summary>The parents' limit on how much a child plays. It ends with the app.</summary>
public sealed class AppSettingManager : MonoManager<AppSettingManager, DontDestroyable>
{
    private LockLectureContainer Lock => Node.GetOrAdd<LockLectureContainer>();

    public override void Reset() => ResetLockSetting();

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

    /// <summary>Opens the limit's settings behind the question for grown-ups.</summary>
    public void AskForSettings() => Lock.Show(isParentCheck: true);

    public void ResetLockSetting() => GameDataManager.Instance.appSettingLockInfo = new AppSettingLockInfo();
}

namespace Tovana.Common.Script.Manager.AppSetting;

/// <summary>The parents' limit on how much a child plays.</summary>
public sealed class AppSettingManager : MonoManager<AppSettingManager, DontDestroyable>
{
    public override void Reset() { }

    public override void Terminate() { }

    public int GetRemainingPlayableLectureCountOnLockMode() => int.MaxValue;

    public void LockCountCheck(ELockCountCheckType lockCountCheckType) { }

    public void UpdateLockCount() { }
}

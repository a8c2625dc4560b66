namespace Tovana.Common.Script.Manager.AppSetting;

/// <summary>What parents can set in the app itself.</summary>
public enum AppSettingContentType
{
    LockLecture,
}

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>What a child without an account has finished on this device.</summary>
public sealed class NotLoginUserInfo
{
    public List<string> CompleteLectureCodes { get; set; } = [];
}

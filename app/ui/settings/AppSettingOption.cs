namespace Tovana.Common.Script.Manager.AppSetting;

/// <summary>Which settings open.</summary>
public sealed class AppSettingOption
{
    public AppSettingContentType contentType { get; init; }
}

namespace Tovana.Common.Script.Global.L10n.Scripts;

/// <summary>Codes that are needed as constants.</summary>
public static class LocaleCode
{
    public const string ko_kr = "ko-KR";
}

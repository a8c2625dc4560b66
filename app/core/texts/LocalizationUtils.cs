namespace Tovana.Common.Script.Global.L10n.Scripts;

/// <summary>Passes between languages, their codes, and the names of files that carry them.</summary>
public static class LocalizationUtils
{
    public const string MainStringTableName = Locales.MainTable;
    public const string LANGUAGE_KEYWORD = "{language}", COUNTRY_KEYWORD = "{country}", LOCALE_KEYWORD = "{locale}";

    public static string SelectedLocaleStrCode => Game.Current.Locales.Selected.Value.Code;

    public static ELocaleCode SelectedLocaleCode => GetLocaleCode(SelectedLocaleStrCode);

    /// <summary>The language whose content is loaded: both forms of Chinese share theirs.</summary>
    public static string SpokenLocaleStrCode => SelectedLocaleCode == ELocaleCode.ZhTw ? GetStringLocaleCode(ELocaleCode.ZhCn) : SelectedLocaleStrCode;

    /// <summary>"ko-KR" and the like; nothing for a language that isn't there.</summary>
    public static string GetStringLocaleCode(ELocaleCode code) => Locales.All.ElementAtOrDefault((int)code)?.Code ?? "";

    public static string ToStringLocaleCode(this ELocaleCode localeCode) => GetStringLocaleCode(localeCode);

    public static string[] ToStringLocaleCode(this IEnumerable<ELocaleCode> localeCodes) => [.. localeCodes.Select(GetStringLocaleCode)];

    /// <summary>English for a code that isn't there.</summary>
    public static ELocaleCode GetLocaleCode(string strLocaleCode)
    {
        TryGetLocaleCode(strLocaleCode, out var code);
        return code;
    }

    public static bool TryGetLocaleCode(string strLocaleCode, out ELocaleCode localeCode)
    {
        var index = Locales.All.Select(static locale => locale.Code).ToList().IndexOf(strLocaleCode);
        localeCode = index < 0 ? ELocaleCode.EnUs : (ELocaleCode)index;
        return index >= 0;
    }

    public static string ReplaceLocaleKeywordToLocaleCode(string str) => str.Replace(LOCALE_KEYWORD, SelectedLocaleStrCode, StringComparison.Ordinal);

    public static string ReplaceLanguageKeywordToLanguageCode(string str) => str.Replace(LANGUAGE_KEYWORD, SelectedLocaleStrCode[..2], StringComparison.Ordinal);

    public static string ReplaceCountryKeywordToCountryCode(string str) => str.Replace(COUNTRY_KEYWORD, CountryOf(SelectedLocaleStrCode), StringComparison.Ordinal);

    /// <summary>What the names of narration files begin with in a language.</summary>
    public static string LocaleCodeToSoundFileNamePrefix(string code) => CountryOf(code).ToLowerInvariant() switch
    {
        "us" => "en",
        "jp" => "ja",
        "kr" or "de" or "it" or "id" or "tr" => CountryOf(code).ToLowerInvariant(),
        _ => code.ToLowerInvariant(),
    };

    /// <summary>The text of the main table; the name itself where there is none.</summary>
    public static string GetLocalizedString(string entryName) => entryName.Length == 0 ? "" : Game.Current.Locales.Text(entryName);

    private static string CountryOf(string code) => code[(code.IndexOf('-', StringComparison.Ordinal) + 1)..];
}

/*
 * Checks how language codes are turned into names, keywords and file prefixes, and that numbers in
 * analytics parameters don't depend on the culture of the machine. The last two tests need no
 * running game; the first enters one because the keywords follow its chosen language.
 */
using System.Globalization;
using Tovana.Common.Script.Global.L10n.Scripts;
using Tovana.Common.Script.Manager.FirebaseAnalytics;
using Tovana.Common.Script.Manager.FirebaseAnalytics.EventParam;

namespace Tovana.App.Tests.Core;

/// <summary>Languages by code and by name.</summary>
public sealed class LanguageTests
{
    [Fact]
    public void EveryLanguageHasItsCodeAndFilesFollowTheChosenOne()
    {
        using var game = new Game();
        using var here = game.Enter();
        // Compares without hyphens or case, so EnUs matches en-US.
        Assert.All(Enum.GetValues<ELocaleCode>(), static code =>
            Assert.Equal(code.ToString(), LocalizationUtils.GetStringLocaleCode(code).Replace("-", "", StringComparison.Ordinal), ignoreCase: true));
        Assert.Equal(ELocaleCode.EnUs, LocalizationUtils.GetLocaleCode("xx-XX"));
        game.Locales.Select("ko-KR");
        // The inner call turns {locale} into ko-KR, and the outer one turns {language} into ko.
        Assert.Equal("songs_ko-KR_ko", LocalizationUtils.ReplaceLanguageKeywordToLanguageCode(LocalizationUtils.ReplaceLocaleKeywordToLocaleCode("songs_{locale}_{language}")));
    }

    [Fact]
    public void NumbersAreToldAlikeWhereTheCommaIsThePoint()
    {
        var before = CultureInfo.CurrentCulture;
        // The invariant culture can't be changed, so a copy is. Under it, 61.5 would be written as
        // 61,5.
        var comma = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        (comma.NumberFormat.NumberDecimalSeparator, comma.NumberFormat.NumberGroupSeparator) = (",", ".");
        CultureInfo.CurrentCulture = comma;
        try
        {
            var told = FirebaseUtils.ToParamInfos(new LectureEndEventParam(7, 1, "MN401", "", "", 0.25, 1, 0, 61.5, "", "", 0, 3, ""));
            Assert.Equal([new("PlayId", "long", "7"), new("UserId", "long", "1"), new("LectureCode", "string", "MN401")], told[..3]);
            // The parameters keep the order of the constructor's arguments, and 61.5 is the ninth.
            Assert.Equal(new("PlayDurationSec", "double", "61.5"), told[8]);
        }
        finally
        {
            // Put back even after a failure, so that code running later on this thread isn't
            // affected.
            CultureInfo.CurrentCulture = before;
        }
    }

    /// <summary>
    /// The prefix can't be worked out by cutting the code: Korean gives kr, not ko, and Chinese
    /// keeps its region.
    /// </summary>
    [Theory]
    [InlineData("ko-KR", "kr"), InlineData("en-US", "en"), InlineData("ja-JP", "ja"), InlineData("zh-CN", "zh-cn")]
    public void NarrationFilesAreNamedAfterTheirLanguage(string code, string prefix) => Assert.Equal(prefix, LocalizationUtils.LocaleCodeToSoundFileNamePrefix(code));
}

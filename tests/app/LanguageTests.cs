using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.App.Tests;

/// <summary>Languages by code and by name.</summary>
public sealed class LanguageTests
{
    [Fact]
    public void EveryLanguageHasItsCodeAndFilesFollowTheChosenOne()
    {
        using var game = new Game();
        using var here = game.Enter();
        Assert.All(Enum.GetValues<ELocaleCode>(), static code =>
            Assert.Equal(code.ToString(), LocalizationUtils.GetStringLocaleCode(code).Replace("-", "", StringComparison.Ordinal), ignoreCase: true));
        Assert.Equal(ELocaleCode.EnUs, LocalizationUtils.GetLocaleCode("xx-XX"));
        game.Locales.Select("ko-KR");
        Assert.Equal("songs_ko-KR_ko", LocalizationUtils.ReplaceLanguageKeywordToLanguageCode(LocalizationUtils.ReplaceLocaleKeywordToLocaleCode("songs_{locale}_{language}")));
        var pause = new LocalizedDelayProvider(new LocalizedDelay(ELocaleCode.KoKr, 2)).Add(new(ELocaleCode.KoKr, 5));
        Assert.Equal((2f, 0f), (pause.GetDelay(LocalizationUtils.SelectedLocaleCode).Seconds, pause.GetDelay(ELocaleCode.DeDe).Seconds));
    }
}

using System.Globalization;
using Tovana.Common.Script.Global.L10n.Scripts;
using Tovana.Common.Script.Global.L10n.Scripts.Utils;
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
        Assert.All(Enum.GetValues<ELocaleCode>(), static code =>
            Assert.Equal(code.ToString(), LocalizationUtils.GetStringLocaleCode(code).Replace("-", "", StringComparison.Ordinal), ignoreCase: true));
        Assert.Equal(ELocaleCode.EnUs, LocalizationUtils.GetLocaleCode("xx-XX"));
        game.Locales.Select("ko-KR");
        Assert.Equal("songs_ko-KR_ko", LocalizationUtils.ReplaceLanguageKeywordToLanguageCode(LocalizationUtils.ReplaceLocaleKeywordToLocaleCode("songs_{locale}_{language}")));
        var pause = new LocalizedDelayProvider(new LocalizedDelay(ELocaleCode.KoKr, 2)).Add(new(ELocaleCode.KoKr, 5));
        Assert.Equal((2f, 0f), (pause.GetDelay(LocalizationUtils.SelectedLocaleCode).Seconds, pause.GetDelay(ELocaleCode.DeDe).Seconds));
    }

    [Fact]
    public void NumbersAreReadAndToldAlikeWhereTheCommaIsThePoint()
    {
        using var game = new Game();
        using var here = game.Enter();
        game.Locales.Add(Locales.MainTable, "ko-KR", static () => new Dictionary<string, string> { ["pause"] = "2.5", ["word"] = "soon", ["endless"] = "Infinity" });
        game.Locales.Select("ko-KR");
        var before = CultureInfo.CurrentCulture;
        var comma = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        (comma.NumberFormat.NumberDecimalSeparator, comma.NumberFormat.NumberGroupSeparator) = (",", ".");
        CultureInfo.CurrentCulture = comma;
        try
        {
            Assert.Equal([2.5f, 0, 0, 0], new[] { "pause", "word", "endless", "missing" }.Select(ContentDelayTableUtils.ToDelay));
            var told = FirebaseUtils.ToParamInfos(new LectureEndEventParam(7, 1, "MN401", "", "", 0.25, 1, 0, 61.5, "", "", 0, 3, ""));
            Assert.Equal([new("PlayId", "long", "7"), new("UserId", "long", "1"), new("LectureCode", "string", "MN401")], told[..3]);
            Assert.Equal(new("PlayDurationSec", "double", "61.5"), told[8]);
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
    }

    [Fact]
    public void ATextNamesASpriteWhoseAtlasMayStillCome()
    {
        using var game = new Game();
        using var here = game.Enter();
        var errors = new List<string>();
        game.Log.Received += line => errors.Add(line.Text);
        game.Locales.Select("ko-KR");
        var shown = new List<string?>();
        var receiver = new Node("title").Add<LocalizedAtlasSpriteReceiver>();
        receiver.OnSpriteUpdate.Subscribe(sprite => shown.Add(sprite?.Name));

        receiver.Receive("Common/Titles_{locale}/Old");
        receiver.Receive("Common/Titles_{locale}/New");
        game.Step();
        game.Atlases.Add(new SpriteAtlas("Titles_ko-KR", new Sprite(SampleLecture.Card.Picture!) { Name = "Old" }, new Sprite(SampleLecture.Card.Picture!) { Name = "New" }));
        game.Step();
        Assert.Equal(["New"], shown);

        receiver.Receive("Common/Never/Sprite");
        receiver.Receive("no sprite");
        Assert.Equal(["\"no sprite\" names no sprite."], errors);
        receiver.Receive("Common/Never/Sprite");
        game.StepUntil(() => errors.Count == 2, 30);
        Assert.Equal(20, game.Clock.RealTime, 0.5);
        Assert.Equal("The atlas Common/Never isn't loaded.", errors[1]);
        Assert.Single(shown);
    }

    [Theory]
    [InlineData("ko-KR", "kr"), InlineData("en-US", "en"), InlineData("ja-JP", "ja"), InlineData("zh-CN", "zh-cn")]
    public void NarrationFilesAreNamedAfterTheirLanguage(string code, string prefix) => Assert.Equal(prefix, LocalizationUtils.LocaleCodeToSoundFileNamePrefix(code));
}

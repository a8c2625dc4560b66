using Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom.StageGroup;
using Tovana.Common.Script.Global.L10n.Scripts;
using Tovana.Common.Script.Global.L10n.Scripts.Utils;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Texts, pictures, pauses and films that follow the language.</summary>
public sealed class LanguagePartTests : RunningApp
{
    [Fact]
    public void TextsAndPausesAreThoseOfTheChosenLanguage()
    {
        Game.Locales.Add("Words", "en-US", static () => new Dictionary<string, string> { ["play"] = "Play" });
        Game.Locales.Add("Words", "ko-KR", static () => new Dictionary<string, string> { ["play"] = "놀기" });
        Game.Locales.Add(Locales.MainTable, "ko-KR", static () => new Dictionary<string, string> { ["pause"] = "2.5", ["word"] = "soon", ["endless"] = "Infinity" });
        var text = new Node("text").Add<TextRenderer>();
        text.Node.Add<LocalizedText>(static localized => (localized.Table, localized.Key) = ("Words", "play"));
        Assert.Equal("Play", text.Text);
        Game.Locales.Select("ko-KR");
        Assert.Equal("놀기", text.Text);
        var pause = new LocalizedDelayProvider(new LocalizedDelay(ELocaleCode.KoKr, 2)).Add(new(ELocaleCode.KoKr, 5));
        Assert.Equal((2f, 0f), (pause.GetDelay(LocalizationUtils.SelectedLocaleCode).Seconds, pause.GetDelay(ELocaleCode.DeDe).Seconds));
        Assert.Equal([2.5f, 0, 0, 0], new[] { "pause", "word", "endless", "missing" }.Select(ContentDelayTableUtils.ToDelay));
    }

    [Theory]
    [InlineData("사과", "이", "사과가"), InlineData("수박", "가", "수박이"), InlineData("곰", "야", "곰이야"), InlineData("곰", "아", "곰아"), InlineData("토끼", "아", "토끼야")]
    [InlineData("책", "로", "책으로"), InlineData("연필", "으로", "연필로"), InlineData("연필", "은", "연필은"), InlineData("3", "은", "3(은)는"), InlineData("3", "에게", "3에게")]
    public void AKoreanWordIsFollowedByTheParticleThatFits(string word, string particle, string expected)
    {
        Assert.Equal(expected, PabboFunc.PostPosition(word, particle));
        Assert.Equal($"{{ {expected} <color=#0ac854>책</color>을 7", PabboFunc.Script($"{{ {{0:{particle}}} {{1:을:highlight}} {{7}}", word, "책"));
    }

    [Fact]
    public void ALinkOpensOnlyWebPages()
    {
        var opened = new List<string>();
        Game.Notices.PageOpened += page => opened.Add(page.AbsoluteUri);
        foreach (var address in new[] { "https://example.org/help", "file:///etc/passwd", "javascript:alert(1)", "help" })
        {
            var text = UiNodes.Canvas("canvas", CanvasMode.Overlay).Text($"<link={address}>MMMMMM</link>", 100).Place(new(0.5f), size: new(900, 200));
            text.IsTarget = true;
            text.Node.Add<TMProHyperLink>();
            Tap(Middle);
            text.Canvas!.Node.Destroy();
            Step(0.1f);
        }
        Assert.Equal(["https://example.org/help"], opened);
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
        game.Atlases.Add(new SpriteAtlas("Titles_ko-KR", new Sprite(Pictures.Get("red apple")) { Name = "Old" }, new Sprite(Pictures.Get("red apple")) { Name = "New" }));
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

    [Theory, InlineData("ko-KR", 3), InlineData("en-US", 2)]
    public void AVideoInKoreanPlaysOnlyInThatLanguage(string locale, int count)
    {
        Game.Locales.Select(locale);
        var group = new Node("group").Add<GlobalVideoStageGroup>();
        group.stages.AddRange([new Node("1").Add<StageBase>(), new Node("2").Add<StageBase>(), new Node("3").Add<StageBase>()]);
        group.Initialize("MT102", null);
        Assert.Equal(count, group.StageController.StageContainer.StageCount);
    }
}

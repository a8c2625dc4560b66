namespace Tovana.Engine.Tests;

public sealed class TextTests : GameTests
{
    [Fact]
    public void TagsGiveLooksAndLinksAndAnythingElseStaysText()
    {
        var links = new List<string>();
        var spans = TextTags.Read("a <color=red>b <link=\"terms\">c</link></color> <size=50%>d</size> 1 < 2 <b>", links);
        Assert.Equal(["a ", "b ", "c", " ", "d", " 1 < 2 <b>"], spans.Select(span => span.Text));
        Assert.Equal((Color.Rgb(0xFF0000), 0), (spans[2].Color, spans[2].Link));
        Assert.Equal((null, 1f), (spans[5].Color, spans[5].Scale));
        Assert.Equal(["terms"], links);
    }

    [Fact]
    public void TextsBreakAtWordsAndTellWhichLinkLiesUnderAPoint()
    {
        new Node("camera").Add<Camera>();
        var text = new Node("text").Add<TextRenderer>(text =>
            (text.Text, text.Area, text.Style) = ("read the <link=terms>terms</link>", new Vector2(200, 300), new TextStyle { Size = 50 }));
        Assert.True(text.PreferredSize.X > 200);
        var found = from y in Enumerable.Range(390, 300) select text.LinkAt(new Vector2(960, y));
        Assert.Contains("terms", found);
        Assert.Null(text.LinkAt(new Vector2(960, 540 + 60)));
    }

    [Fact]
    public void AMissingTextFallsBackToEnglishAndThenToItsKey()
    {
        Game.Locales.Set(new Locale("en-US", "English"), new Locale("ko-KR", "한국어"));
        Game.Locales.Add("Main", "en-US", new Dictionary<string, string> { ["play"] = "Play", ["stop"] = "Stop" });
        Game.Locales.Add("Main", "ko-KR", new Dictionary<string, string> { ["play"] = "놀기" });
        Assert.True(Game.Locales.Select("ko-KR"));
        Assert.Equal(["놀기", "Stop", "other"], new[] { "play", "stop", "other" }.Select(key => Game.Locales.Text(key)));
    }
}

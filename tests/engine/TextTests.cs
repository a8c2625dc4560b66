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

    [Theory]
    [InlineData("two words  here", "two |words  |here")]
    [InlineData("one\n\ntwo", "one|\n|\n|two")]
    [InlineData("你好，朋友", "你|好，|朋|友")]
    [InlineData("「はい」とbearが", "「はい」|と|bearが")]
    [InlineData("絵はパソコンに残ります。", "絵は|パソコンに|残ります。")]
    [InlineData("記録を消して案内", "記録を|消して|案内")]
    [InlineData("よーく みて", "よーく |みて")]
    [InlineData("안녕 친구", "안녕 |친구")]
    public void LinesBreakWhereTheScriptAllowsIt(string text, string pieces)
    {
        var found = new List<string>();
        for (int start = 0, end; start < text.Length; start = end)
            found.Add(text[start..(end = LineBreaks.EndOfWord(text, start))]);
        Assert.Equal(pieces, string.Join('|', found));
    }

    [Fact]
    public void AWordWithTwoColoursStaysInOneLine()
    {
        var style = new TextStyle { Size = 50 };
        var word = style.Measure("colourful");
        Assert.Equal(word.Y * 2, style.Measure("a colour<color=red>ful</color>", word.X * 1.1f).Y);
    }

    [Fact]
    public void TextsTellWhichLinkLiesUnderAPoint()
    {
        new Node("camera").Add<Camera>();
        var text = new Node("text").Add<TextRenderer>(text =>
            (text.Text, text.Area, text.Style) = ("read the <link=terms>terms</link>", new Vector2(200, 300), new TextStyle { Size = 50 }));
        Assert.True(text.PreferredSize.X > 200);
        var found = from y in Enumerable.Range(390, 300) select text.LinkAt(new Vector2(960, y));
        Assert.Contains("terms", found);
        Assert.Null(text.LinkAt(new Vector2(960, 540 + 60)));
    }

    /// <summary>However large the area is that it was given.</summary>
    [Theory]
    [InlineData(0, -200)]
    [InlineData(1, 200)]
    public void OneSeesALetterWhereItIsWritten(float align, float edge)
    {
        var seen = new Node("text").Add<TextRenderer>(text => (text.Text, text.Area, text.Style) = ("7", new Vector2(400, 300), new TextStyle { Size = 50, Align = new(align, 0.5f) })).SeenBounds;
        Assert.Equal(edge, align == 0 ? seen.Left : seen.Right, 0.1f);
        Assert.InRange(seen.Width, 10, 50);
        Assert.Equal(0, seen.Center.Y, 0.1f);
    }

    [Fact]
    public void ANameThatWasCutWithinALetterStillShows()
    {
        var text = new Node("name").Add<TextRenderer>(static text => text.Text = "Mia 🐱"[..^1]);
        Assert.True(text.PreferredSize.X > new TextStyle().Measure("Mia ").X);
    }

    [Fact]
    public void ATypedTextGrowsLetterByLetterAndTagsTakeNoTime()
    {
        var text = new Node("text").Add<TextRenderer>();
        text.TypeTo("<color=red>ab</color>cd", 1).Ease(Ease.Linear);
        var seen = new List<int>();
        for (var i = 0; i < 64; i++)
        {
            Game.Step();
            if (seen.Count == 0 || seen[^1] != text.ShownLetters)
                seen.Add(text.ShownLetters);
        }
        Assert.Equal([0, 1, 2, 3, 4], seen);
    }

    [Fact]
    public void TextsFollowTheLanguageAndFallBackToEnglishAndThenToTheirKey()
    {
        Game.Locales.Add("Main", "en-US", static () => new Dictionary<string, string> { ["play"] = "Play", ["stop"] = "Stop" });
        Game.Locales.Add("Main", "ko-KR", static () => new Dictionary<string, string> { ["play"] = "놀기", ["stop"] = "" });
        Assert.Equal("Play", Game.Locales.Text("play"));
        Assert.True(Game.Locales.Select("ko-KR"));
        Assert.False(Game.Locales.Select("xx-XX"));
        Assert.Equal(["놀기", "Stop", "other"], new[] { "play", "stop", "other" }.Select(key => Game.Locales.Text(key)));
    }
}

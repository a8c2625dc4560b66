using System.Text.RegularExpressions;
using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.App.Tests.Core;

/// <summary>The app's own words, which people write by hand.</summary>
public sealed partial class TextTests
{
    private static readonly string[][] s_lines = [.. TextSheet.Read("Main.texts")];

    [Fact]
    public void EveryKeyOfTheCodeHasItsWords() =>
        Assert.Empty(typeof(GlobalStringKeyDefine).GetFields().Select(static field => (string)field.GetValue(null)!).Except(s_lines.Select(static line => line[0])));

    [Fact]
    public void EveryLineIsEnglishAndKoreanWithTheSameGaps()
    {
        Assert.Distinct(s_lines.Select(static line => line[0]));
        Assert.All(s_lines, static line =>
        {
            Assert.Equal(3, line.Length);
            Assert.Matches("^[^가-힣]+$", line[1]);
            Assert.Matches("[가-힣]", line[2]);
            Assert.Equal(Gaps(line[1]), Gaps(line[2]));
        });
    }

    private static IEnumerable<string> Gaps(string text) => Gap().Matches(text).Select(static gap => gap.Value).Order(StringComparer.Ordinal);

    [GeneratedRegex(@"%[A-Z]|\{\d+\}")]
    private static partial Regex Gap();
}

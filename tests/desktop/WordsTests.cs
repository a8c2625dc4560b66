using Tovana.Common.Script.Manager;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Desktop.Tests;

/// <summary>What children hear and parents read in all of the app.</summary>
public sealed class WordsTests
{
    [Fact]
    public void AllIsSaidAndWrittenInAmericanEnglish()
    {
        using var game = new Game();
        using var here = game.Enter();
        MainTexts.AddTo(game);
        var lines = LineList.All(game, Looker.Films.Values).Select(static line => line.Text).Concat(MainTexts.In("en-US").Values).ToArray();
        Assert.True(lines.Length > 10000, $"There are only {lines.Length} lines.");
        Assert.Empty(lines.Select(AmericanEnglish.Better).OfType<string>());
    }

    /// <summary>Who changes an English text changes it in all languages. <c>./look behind</c> lists those that still say what it said before.</summary>
    [Fact]
    public void NoLanguageIsLeftBehind()
    {
        var held = new Dictionary<string, string[]> { ["MN401"] = ["MN401", BehindList.FingerprintOf("Knock, knock!")], ["MN402"] = ["MN402", BehindList.FingerprintOf("My book"), "de-DE fr-FR"] };
        Assert.Empty(BehindList.Behind("MN401", "Knock, knock!", held));
        Assert.Equal(["de-DE", "fr-FR"], BehindList.Behind("MN402", "My book", held));
        Assert.Equal(MainTexts.Languages.Count() - 1, BehindList.Behind("MN401", "Who is there?", held).Count());
        Assert.Empty(BehindList.Of());
    }
}

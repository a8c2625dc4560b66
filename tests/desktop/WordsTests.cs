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
}

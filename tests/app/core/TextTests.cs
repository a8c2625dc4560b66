/*
 * Checks the hand-written texts against the code and the screen: that keys have words, that titles
 * fit and differ, that spoken sentences vary, and that dates and languages come out as expected.
 * Most of it needs a Game that is entered first and given the texts or fonts, as the locale and
 * the date words work on the current game.
 */
using Tovana.Common.Script.Global.L10n.Scripts;
using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.App.Tests.Core;

/// <summary>The app's own words, which people write by hand. That no language lacks one is seen by the build.</summary>
public sealed class TextTests
{
    /// <summary>In letter heights: what a card can show without making its title too small to read.</summary>
    private const float WidestTitle = 11;

    public static TheoryData<string> Languages => [.. MainTexts.Languages];

    /// <summary>
    /// Reads the keys by reflection, so a new constant is checked without a change here. What
    /// Except leaves over are keys without English words.
    /// </summary>
    [Fact]
    public void EveryKeyOfTheCodeHasItsWords() =>
        Assert.Empty(typeof(GlobalStringKeyDefine).GetFields().Select(static field => (string)field.GetValue(null)!).Except(MainTexts.In("en-US").Keys));

    [Theory]
    [MemberData(nameof(Languages))]
    public void TitlesFitOnTheirCardsAndComeOnce(string language)
    {
        using var game = new Game();
        using var here = game.Enter();
        Fonts.AddTo(game);
        Assert.True(game.Locales.Select(language));
        // Widths grow with the size, so at size 100 the limit is 1100. The comparison with an
        // empty text makes a failure list the titles that are too wide, with their widths in
        // letter heights.
        var style = new TextStyle { Font = Fonts.Bold, Size = 100 };
        var titles = LectureCatalogue.Lectures.Select(lecture => MainTexts.In(language).GetValueOrDefault(lecture.Code)).OfType<string>().ToArray();
        Assert.Distinct(titles);
        Assert.Equal("", string.Join('\n', titles.Where(title => style.Measure(title).X > WidestTitle * style.Size).Select(title => $"{title}: {style.Measure(title).X / style.Size:0.0}")));
    }

    /// <summary>The next room hears them, too: twenty days of three games each.</summary>
    [Fact]
    public async Task NoSentenceOfTheAppIsWornOut()
    {
        var heard = new List<string>();
        for (var day = 0; day < 20; day++)
        {
            // Each day is a game of its own with a later start, so the variety has to come without
            // a game that runs on.
            using var game = new Game(new GameOptions { StartTime = new DateTime(2026, 1, 5, 9, 0, 0).AddDays(day) });
            using var here = game.Enter();
            MainTexts.AddTo(game);
            foreach (var key in new[] { "ShelfInvitation", "WellDone", "WhatNext", "WellDone", "WhatNext", "ShelfInvitation", "WellDone", GlobalStringKeyDefine.HomeMain_CurriculumView_2 })
                heard.Add((await game.Speech(key)).Name);
        }
        // WellDone is asked for three times a day, 60 times in all, so with at most 10 uses each
        // it needs six sentences or more. A key asked for twice a day needs four.
        Assert.DoesNotContain(heard.CountBy(static sentence => sentence), static sentence => sentence.Value > 10);
    }

    /// <summary>
    /// The first of a month has its own form in some languages, such as 1er in French, so a second
    /// day, 27 days later, shows the usual one.
    /// </summary>
    [Theory]
    [InlineData("en-US", "May 1, 2026", "May 1", "May 28"), InlineData("de-DE", "01.05.2026", "1. Mai", "28. Mai"), InlineData("fr-FR", "01/05/2026", "1er mai", "28 mai")]
    [InlineData("fr-CA", "2026-05-01", "1er mai", "28 mai"), InlineData("pt-BR", "01/05/2026", "1º de maio", "28 de maio"), InlineData("ko-KR", "2026.05.01", "5월 1일", "5월 28일")]
    public void DaysAreWrittenAsInEachLanguage(string language, string inShort, string first, string other)
    {
        using var game = new Game();
        using var here = game.Enter();
        MainTexts.AddTo(game);
        Assert.True(game.Locales.Select(language));
        var day = new DateTime(2026, 5, 1);
        Assert.Equal((inShort, first, other), (DateWords.Short(day), DateWords.DayAndMonth(day), DateWords.DayAndMonth(day.AddDays(27))));
    }

    /// <summary>
    /// An exact match wins, then another region of the same language: fr-BE gets fr-FR, although
    /// fr-CA is there too. A language that is missing altogether gives null.
    /// </summary>
    [Theory]
    [InlineData("de-AT", "de-DE"), InlineData("fr-CA", "fr-CA"), InlineData("fr-BE", "fr-FR"), InlineData("en-GB", "en-US"), InlineData("sw-KE", null)]
    public void AComputerFindsTheNearestLanguage(string spoken, string? found)
    {
        using var game = new Game();
        MainTexts.AddTo(game);
        Assert.Equal(found, game.Locales.Nearest(spoken)?.Code);
    }
}

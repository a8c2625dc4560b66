using Tovana.Contents.Math.MO671.Scripts;
using Tovana.Contents.Math.MO686;
using Tovana.Modules.DigitSums;

namespace Tovana.Kits.Tests;

/// <summary>Which sums come next in games that are typed digit by digit.</summary>
public sealed class DigitSumTests : GameTests
{
    private static readonly MO671_DataManager s_sums = new([Kind(1), Kind(1), Kind(2), Kind(2), Kind(3)], 2, 2, 1);

    [Theory]
    [InlineData("0 1 2 3 4", "", "2 2 1")]      // all right
    [InlineData("0 1 2 3 4", "2", "1 3 1")]     // of two easy types the first one gives a sum
    [InlineData("0 1 2 3 4", "0 2", "2 3 0")]   // the only easy type gives its last one, and of two hard types the second one gets it
    [InlineData("0 1 2 3 2", "0", "2 3 0")]     // nobody knows how hard a type is that was not asked
    public void TheHardestTypeGetsOneMoreSum(string kinds, string mistakes, string next)
    {
        var (asked, wrong) = (Numbers(kinds), Numbers(mistakes));
        Assert.Equal(Numbers(next), s_sums.ResetDataIndex(new(asked, [.. asked.Select((_, i) => !wrong.Contains(i))], [], 0)));
    }

    [Fact]
    public void TheFourthGameInARowWithoutAChangeBringsBackTheUsualSums()
    {
        var run = s_sums.New([], 0);
        var games = new List<string>();
        for (var i = 0; i < 5; i++)
        {
            run = s_sums.Change(run, [1, 3, 1]);
            games.Add(string.Join("", run.currentIndexList));
        }
        Assert.Equal(["02324", "02324", "02324", "02324", "01234"], games);
    }

    [Fact]
    public void EverySecondWalkHasMoreOfWhatWasHard()
    {
        var plan = new WalkPlan("-");
        MO686_SaveInfo[] last = [.. new[] { "A-1", "A-2", "B-1", "B-2", "C-1", "C-2" }.Select(static key => new MO686_SaveInfo(key, isFail: key is "B-1"))];
        var next = plan.Lengths(new(1, last));
        Assert.Equal((2, 6), (next["B-2"], next.Values.Sum()));
        Assert.All(plan.Lengths(new(2, last)).Values.Concat(plan.Lengths(null).Values).Concat(plan.Lengths(new(1, last[1..])).Values), static count => Assert.Equal(1, count));
    }

    [Theory]
    [InlineData("56 - 40", "6 - 0 = 6", "5 - 4 = 1")]
    [InlineData("14 + 4", "4 + 4 = 8", null)]  // nothing is added to the ten
    [InlineData("12 + 3 + 21", "2 + 3 + 1 = 6", "1 + 2 = 3")]
    [InlineData("17 + 25", null, null)]        // the tens get one from the ones
    public void WhoeverIsWrongHearsTheSumOfThatColumn(string sum, string? ones, string? tens)
    {
        var quiz = new MO686_QuizInfo("A", sum, isVerticalExpression: false);
        Assert.Equal((ones, tens), (quiz.ColumnOf(0), quiz.ColumnOf(1)));
    }

    [Theory]
    [InlineData("6 + 1 + 1", 7, "Seven and one make eight.")]
    [InlineData("8 - 1 - 5", 7, "Seven take away five leaves two.")]
    [InlineData("8 - 1 - 5", 3, "Three take away one leaves two.")]
    [InlineData("7 - 4 - 1", 4, "We take away four, and then one more!")]
    [InlineData("8 - 1 - 5", 4, "We take away one, and then five more!")]
    [InlineData("6 + 1 + 1", 6, "Six and one make seven. Seven and one make eight.")]
    [InlineData("8 - 1 - 5", 1, "Eight take away one leaves seven. Seven take away five leaves two.")]
    [InlineData("4 + 7", 47, "That's forty-seven, too many! We count on from seven.")]
    [InlineData("4 + 8", 11, "When we count on from eight, we start with nine.")]
    [InlineData("9 + 4", 2, "When we count on from nine, we start with ten.")] // the ones of twelve
    [InlineData("4 + 7", 3, "Don't take away. Plus means more! We count on from seven.")]
    [InlineData("4 + 8", 1, "That's the ten in twelve. The ones come first!")]
    [InlineData("80 + 6", 8, "Those are the tens in eighty-six. The ones come first!")]
    [InlineData("25 - 4", 2, "Five take away four leaves one.")] // the tens, or counted back from five
    [InlineData("17 - 9", 9, "When we count back from seventeen, we start with sixteen.")]
    [InlineData("20 - 5", 6, "When we count back from twenty, we start with nineteen.")]
    [InlineData("13 - 5", 2, "We take five away from thirteen, not from three.")]
    [InlineData("12 - 5", 0, "We take five away from twelve, not from two.")]
    [InlineData("20 - 4", 0, "We take four away from twenty, not from zero.")]
    [InlineData("10 - 7", 7, "That's the seven we take away, not what's left!")]
    [InlineData("20 - 4", 24, "That's more than twenty. We take four away!")]
    [InlineData("76 + 12", 87, null)] // its columns tell more
    public void AWrongNumberThatShowsHowItWasFoundGetsItsOwnReason(string sum, int typed, string? reason) =>
        Assert.Equal(reason, SumMistake.ReasonFor(new("A", sum, isVerticalExpression: false), typed));

    [Theory]
    [InlineData("20 - 8", 2, "That's twenty-two, more than twenty. But we take some away!")]
    [InlineData("20 - 8", 0, null)]
    [InlineData("7 + 5", 0, "That's two, less than seven. But plus means more!")]
    [InlineData("7 + 5", 2, null)]
    [InlineData("76 - 12", 7, null)] // its columns tell more
    public void TensThatCannotBeGetTheirOwnReason(string sum, int tens, string? reason) =>
        Assert.Equal(reason, SumMistake.ReasonForWrongTens(new("A", sum, isVerticalExpression: false), tens));

    [Theory]
    [InlineData("44 + 21", 0, 3, "Look, it's a plus! Four and one make five.")]
    [InlineData("86 - 1", 0, 7, "Look, it's a minus! Six take away one leaves five.")]
    [InlineData("39 - 3", 0, 2, "Look, it's a minus! Nine take away three leaves six.")] // the ones of twelve
    [InlineData("43 - 30", 1, 7, "Look, it's a minus! Four take away three leaves one.")]
    [InlineData("44 + 21", 0, 6, "Four and one make five.")]
    [InlineData("44 + 21", 0, 4, "When we count on from four, we start with five.")]
    [InlineData("89 - 7", 0, 3, "When we count back from nine, we start with eight.")]
    [InlineData("65 - 4", 0, 2, "We take four away from the five, not from the six.")]
    [InlineData("65 - 4", 0, 3, "Five take away four leaves one.")]
    [InlineData("42 + 3", 0, 7, "We add three to the two, not to the four.")]
    [InlineData("86 - 1", 1, 7, null)] // nothing happens to the tens
    public void WhoeverTookTheWrongSignOrColumnHearsWhichOneItIs(string sum, int place, int typed, string? reason) =>
        Assert.Equal(reason, SumMistake.ReasonForColumn(new("A", sum, isVerticalExpression: false), place, typed));

    private static int[] Numbers(string text) => [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];

    private static TypeData Kind(int type) => new(type, isHorizontal: true, isPlus: true, static () => [1, 2]);
}

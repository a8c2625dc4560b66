using Tovana.Modules.Common.Fennik;
using static Tovana.Modules.Common.Fennik.Staticfunction_Fennik;

namespace Tovana.Kits.Tests;

/// <summary>The sums that games ask for.</summary>
public sealed class QuestionTests : RunningApp
{
    /// <summary>What must hold for every sum of a kind, and how many there are.</summary>
    private static readonly (string Name, int Count, Func<ICollection<MathQuestion>, MathQuestion> Ask, Func<MathQuestion, bool> Holds)[] s_kinds =
    [
        ("over ten, larger first", 10, static asked => PlusMathType_1(asked, ResultType.Type1), static q => q.First > q.Second && q.First + q.Second is > 10 and < 18),
        ("over ten, smaller first", 10, static asked => PlusMathType_1(asked, ResultType.Type2), static q => q.First < q.Second && q.First + q.Second is > 10 and < 18),
        ("three make ten, rising", 8, static asked => PlusMathType_2(asked, ResultType.Type2), static q => q.First + q.Second + q.Third == 10 && q.First <= q.Second && q.Second <= q.Third),
        ("ten and a third", 36, static asked => PlusMathType_3(asked, ResultType.Type3), static q => q.First + q.Second == 10 && q.First < q.Second && q.Third is > 0 and < 10),
        ("ten or more", 45, static asked => PlusMathType_Quiz(asked), static q => q.First + q.Second >= 10 && q.First < 10 && q.Second < 10),
        ("tens and ones", 72, static asked => PlusMathType_2_4(asked, ResultType.Type1), static q => q.First % 10 == 0 && q.Second is > 0 and < 9),
        ("two-digit and ones", 72 * 9 / 2, static asked => PlusMathType_2_4(asked, ResultType.Type3), static q => (q.First % 10) + q.Second < 10),
        ("tens", 29, PlusMathType_2_5, static q => (q.First + q.Second <= 80 || q is { First: 80, Second: 10 }) && (q.First + q.Second) % 10 == 0),
        ("nothing carried", 996, PlusMathType_2_7, static q => (q.First % 10) + (q.Second % 10) < 10 && q.First + q.Second < 100 && q.First != q.Second),
        ("over the ten", 28, MinusMathType_1_3, static q => q.First - q.Second is > 0 and < 10 && q.Second < 10),
        ("twice something away", 52, MinusMathType_2, static q => q.First - q.Second - q.Third > 0),
        ("tens from two digits", 324, MinusMathType_6, static q => q.First - q.Second > 10 && q.Second % 10 == 0),
        ("nothing borrowed", 1296, MinusMathType_7, static q => q.First - q.Second > 10 && q.Second % 10 < q.First % 10 && q.Second > 10),
    ];

    [Fact]
    public void NoSumComesTwiceBeforeAllHaveBeenAsked()
    {
        foreach (var (name, count, ask, holds) in s_kinds)
        {
            var asked = new List<MathQuestion>();
            for (var i = 0; i < count; i++)
                Assert.True(holds(ask(asked)), $"{name}: {asked[^1]}");
            Assert.Equal((name, count), (name, asked.Distinct().Count()));
            // There is always one more question.
            Assert.Contains(ask(asked), asked.Take(count));
        }
    }
}

using Tovana.Contents.Math.Fennik;

namespace Tovana.Kits.Tests;

/// <summary>What whoever errs in a keypad game hears, so that it can count to the answer.</summary>
public sealed class CountingWayTests
{
    [Theory]
    [InlineData("6 + 3 = 9", "7", "Count on from six: seven, eight, nine!")]
    [InlineData("9 - 2 = 7", "6", "Count back from nine: eight, seven!")]
    [InlineData("9 - 2 = 7", "8", "When we count back from nine, we start with eight.")]
    [InlineData("8 + 5 = 13", "11", "Eight and two make ten. With three more, that's thirteen!")]
    // There is nothing to count.
    [InlineData("0 - 0 = 0", "1", null)]
    [InlineData("0 + 6 = 6", "5", null)]
    [InlineData("3 - 0 = 3", "4", null)]
    [InlineData("9 - 9 = 0", "1", null)]
    [InlineData("9 - 7 = 2", "4", null)]
    public void ASumIsCountedWhereThatIsShort(string sum, string typed, string? way) => Assert.Equal(way, CountingWay.For(sum, typed));
}

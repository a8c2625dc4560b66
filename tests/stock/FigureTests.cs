namespace Tovana.Stock.Tests;

/// <summary>Lectures wait for animations and ask for them by many names.</summary>
public sealed class FigureTests
{
    public static TheoryData<string, SkeletonData> Figures => [.. Cast.All.Select(static figure => (figure.Name, figure)), .. RigSheet.All];

    [Theory]
    [MemberData(nameof(Figures), DisableDiscoveryEnumeration = true)]
    public void EveryAnimationHasALengthThatCanBeWaitedFor(string name, SkeletonData figure)
    {
        Assert.All(figure.Animations, movement => Assert.True(movement.Length is >= 0.3f and <= 3.2f, $"{name} {movement.Name} takes {movement.Length} s"));
        foreach (var asked in new[] { "default01", "Idle_02", "correct2", "LeftWalk_03", "stage_clear", "reaction", "wrong_F" })
            Assert.NotNull(figure.Resolve!(asked));
    }

    [Theory]
    [InlineData("default01", "idle")]
    [InlineData("left_move", "walk")]
    [InlineData("eat_apple", "eat")]
    [InlineData("Success02", "clear")]
    [InlineData("fail", "wrong")]
    [InlineData("touch01", "touch")]
    public void ANameFindsItsFamily(string asked, string found) => Assert.Equal(found, Cast.Bimo.Resolve!(asked)!.Name);
}

using Tovana.Modules.Common.Plavo.Lecture.Coding;

namespace Tovana.Kits.Tests;

/// <summary>Scripts in which a block that is let go on another one takes its place.</summary>
public sealed class ReplacedBlockTests : CodingTests
{
    /// <summary>A tool takes the place of the one on whose middle it is let go, and a frame leaves another one as it is.</summary>
    [Theory]
    [InlineData("A60 B60", "B")]
    [InlineData("A60 B10", "BA")]
    [InlineData("R60 A80 R112", "(A)")]
    [InlineData("R60 A80 R300", "(A)()")]
    public void WhereToolsReplaceOneAnotherItIsTheOneBelow(string drops, string script)
    {
        var stage = Begin(static stage =>
        {
            stage.AddCoding(Kinds);
            var line = ((PlavoCodingController)stage.codingController).scriptArea;
            line.exchanges = line.replacesBelow = true;
        });
        foreach (var drop in drops.Split(' '))
            Lay(stage, drop[0], int.Parse(drop[1..], System.Globalization.CultureInfo.InvariantCulture));
        Assert.Equal(script, Read(stage.codingController.RootBlock));
    }
}

using Tovana.Contents.Logic.LC407;
using Tovana.Contents.Logic.LC602;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Hungry bins, of which two may have nearly the same colour.</summary>
public sealed class ColourBinTests
{
    public static TheoryData<Lecture> Lectures => [new LC407Scene(), new LC602Scene()];

    [Theory]
    [MemberData(nameof(Lectures))]
    public void OnlyAnotherShadeOfItsColourIsNearlyRight(Lecture lecture)
    {
        using var run = LectureRun.Begin(lecture);
        var bins = run.Game.Scenes.FindAll<ColourBin>(Among.All).ToArray();
        var shaded = bins.Where(static bin => bin.shade is not null).ToArray();

        Assert.Equal(2, shaded.Length);
        foreach (var bin in shaded)
            foreach (var other in bins.Where(other => other != bin))
                Assert.Equal(other == bin.shade ? bin.nearly : bin.wrong, bin.WhyNot(other.things[0]));
        Assert.Empty(run.Failures);
    }
}

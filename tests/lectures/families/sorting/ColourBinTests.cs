/*
 * Asks the bins of two lectures why they refuse things that belong to other bins. A bin with a
 * shade must answer with the special line for the bin it names as its shade, and with its ordinary
 * wrong line for the rest.
 */
using Tovana.Contents.Logic.LC407;
using Tovana.Contents.Logic.LC407.Scripts;
using Tovana.Contents.Logic.LC602;
using Tovana.Contents.Logic.LC602.Scripts;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Hungry bins, of which two may have nearly the same colour.</summary>
public sealed class ColourBinTests
{
    public static TheoryData<Lecture, string> Lectures => new() { { new LC407Scene(), LC407_SoundKey.too_light }, { new LC602Scene(), LC602_SoundKey.too_dark } };

    [Theory]
    [MemberData(nameof(Lectures))]
    public void OnlyAnotherShadeOfItsColourIsNearlyRight(Lecture lecture, string nearly)
    {
        using var run = LectureRun.Begin(lecture);
        // Among.All widens the search, and the count of two below keeps the loops from passing
        // with nothing to compare.
        var bins = run.Game.Scenes.FindAll<ColourBin>(Among.All).ToArray();
        var shaded = bins.Where(static bin => bin.shade is not null).ToArray();

        Assert.Equal(2, shaded.Length);
        foreach (var bin in shaded)
            foreach (var other in bins.Where(other => other != bin))
                Assert.Equal(other == bin.shade ? nearly : bin.wrong, bin.WhyNot(other.things[0]));
        Assert.Empty(run.Failures);
    }
}

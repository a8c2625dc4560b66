using Tovana.SchoolDebug.Looks;

namespace Tovana.App.Tests.Robots;

/// <summary>A lecture is played in all ways, and what should never become of one is named.</summary>
public sealed class WayTests
{
    [Fact]
    public void WhatACarelessChangeHasBrokenIsNamed()
    {
        var before = WayTrial.Play([new ZZ105Scene(isCareless: false)]);
        Assert.Equal("", WayFaults.Tell([], before));
        // Read again from what is written to the file.
        var now = WayTrial.Play([new ZZ105Scene(isCareless: true)]).Select(static line => WayLine.Read(line.ToString())).ToArray();
        Assert.Equal(
            """
            New, and should never be:
              touched twice: wrong
                ZZ105 1a "That card is red."
              what the hand shows: wrong
                ZZ105 1a "That card is red."


            """,
            WayFaults.Tell(before, now));
        Assert.Contains("ZZ105  touched twice: right -> wrong", WayChanges.Between(before, now), StringComparison.Ordinal);
        Assert.Equal("0 of 1 lectures answer otherwise.\n", WayChanges.Between(now, now));
    }
}

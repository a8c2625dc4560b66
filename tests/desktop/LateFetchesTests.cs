namespace Tovana.Desktop.Tests;

/// <summary>A device that takes some sound at a time, and a thread that looks how much.</summary>
public sealed class LateFetchesTests
{
    private const float Fetched = 0.023f, Rest = 0.005f;

    private readonly LateFetches _late = new(Fetched);
    private double _time, _fetch;
    private long _taken;

    /// <summary>Only a device that comes late needs more sound for itself: then each touch is heard later.</summary>
    [Theory]
    [InlineData(0.06f, 0, 10)]
    [InlineData(0, 0.06f, 0)]
    [InlineData(0, 0.3f, 0)]
    public void ADeviceIsLateWhenTheAppDidNotStandStillItself(float deviceStalls, float appStalls, int expected)
    {
        for (var i = 0; i < 10; i++)
        {
            Run(1);
            _fetch += deviceStalls;
            _time += appStalls;
        }
        Run(1);
        Assert.Equal(expected, _late.Count);
    }

    /// <summary>While memory is tidied the device may have to wait for the app.</summary>
    [Fact]
    public void AHaltThatWasAnnouncedIsExcused()
    {
        Run(1);
        _late.Excuse(_time);
        _fetch += 0.1;
        Run(1);
        Assert.Equal(0, _late.Count);
    }

    [Fact]
    public void WhatIsLongAgoIsForgotten()
    {
        Run(1);
        _fetch += 0.1;
        Run(50);
        Assert.Equal(1, _late.Count);
        Run(20);
        Assert.Equal(0, _late.Count);
    }

    private void Run(float seconds)
    {
        for (var end = _time + seconds; _time < end; _time += Rest)
        {
            for (; _fetch <= _time; _fetch += Fetched)
                _taken++;
            _late.Look(_time, _taken, isHeard: true);
        }
    }
}

namespace Tovana.Desktop.Tests;

/// <summary>A device that takes some sound at a time, and a thread that makes it but sometimes comes too late.</summary>
public sealed class SoundReserveTests
{
    private const float Fetched = 0.023f, Tick = 0.001f, Rest = 0.005f;

    private readonly SoundReserve _reserve = new(Fetched);
    private float _left;

    [Fact]
    public void AQuickComputerLetsATouchBeHeardAtOnce()
    {
        Assert.Equal(0, CountHoles(60, halt: 0));
        Assert.InRange(_reserve.Seconds, Fetched, Fetched + 0.015f);
    }

    /// <summary>An old laptop comes too late by up to a tenth of a second, again and again.</summary>
    [Fact]
    public void WhereItRunsDryMoreIsMadeBeforeUntilThatIsOver()
    {
        Assert.InRange(CountHoles(10, halt: 0.1f), 1, 8);
        Assert.Equal(0, CountHoles(120, halt: 0.1f));
        Assert.InRange(_reserve.Seconds, 0.1f, 0.2f);
        CountHoles(300, halt: 0);
        Assert.InRange(_reserve.Seconds, Fetched, 0.05f);
    }

    [Fact]
    public void AHoleInSilenceIsNone()
    {
        CountHoles(10, halt: 0.1f, isHeard: false);
        Assert.InRange(_reserve.Seconds, Fetched, Fetched + 0.015f);
    }

    /// <summary>Each second the thread stands still for a while.</summary>
    private int CountHoles(float seconds, float halt, bool isHeard = true)
    {
        var (holes, fetch, look) = (0, 0f, 0f);
        for (var time = 0f; time < seconds; time += Tick)
        {
            if (time >= look && time % 1 >= halt)
            {
                _left += _reserve.Follow(_left, isHeard);
                look = time + Rest;
            }
            if (time < fetch)
                continue;
            fetch += Fetched;
            if (_left < Fetched && time > 1)
                holes++;
            _left = MathF.Max(0, _left - Fetched);
        }
        return holes;
    }
}

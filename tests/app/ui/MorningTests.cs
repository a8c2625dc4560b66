using Tovana.Common.Script.Manager.AppSetting;

namespace Tovana.App.Tests.Ui;

/// <summary>A limit holds until the next morning, whatever the clock says.</summary>
public sealed class MorningTests : LockedAppTests
{
    /// <summary>Closing the app lifts no limit, and neither does setting the computer's clock back. Whoever is away doesn't play.</summary>
    [Theory]
    [InlineData(100)]
    [InlineData(30000)]
    [InlineData(-86400)]
    public void ALimitGoesOnAfterARestart(int secondsAway)
    {
        Set(LockType.Time, 600);
        Game.StepUntil(static () => false, 300);
        Restart(secondsAway);
        Game.StepUntil(static () => false, 290);
        Assert.False(IsLocked);
        Assert.True(Game.StepUntil(() => IsLocked, 20));
        Set(LockType.Count, 2);
        Settings.UpdateLockCount();
        Restart(secondsAway);
        Assert.Equal(1, Settings.GetRemainingPlayableLectureCountOnLockMode());
        // Another child begins from the start, but no child gets rid of the limit.
        Settings.BeginLimitAnew();
        Restart(secondsAway);
        Assert.Equal(2, Settings.GetRemainingPlayableLectureCountOnLockMode());
    }

    /// <summary>Nobody wants to unlock the app each morning, whether it was closed over night or not.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void InTheMorningAsMuchMayBePlayedAgain(bool isClosed)
    {
        const int ToSix = 20 * 3600;
        Set(LockType.Count, 1);
        Settings.UpdateLockCount();
        Settings.LockCountCheck(ELockCountCheckType.ShowPopup);
        Sleep(ToSix - 600);
        Settings.LockCountCheck(ELockCountCheckType.ShowPopup);
        Assert.True(IsLocked);
        Sleep(1200);
        Assert.False(IsLocked);
        Assert.Equal(1, Settings.GetRemainingPlayableLectureCountOnLockMode());

        void Sleep(int seconds)
        {
            if (isClosed)
                Restart(seconds);
            else
                Game.Clock.CatchUp(Game.Clock.Now.AddSeconds(seconds));
            Game.StepUntil(static () => false, 2);
        }
    }

    /// <summary>Whoever has played while the computer's clock was a year ahead doesn't wait for that year, whether the app was open when it was set right or not.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AfterAClockThatWasAheadTheNextMorningComes(bool isOpen)
    {
        const int Day = 86400;
        Set(LockType.Count, 1);
        Settings.UpdateLockCount();
        if (isOpen)
            Game.Clock.CatchUp(Game.Clock.Now.AddDays(-365));
        else
            Restart(-365 * Day);
        Game.StepUntil(static () => false, 1);
        Assert.Equal(0, Settings.GetRemainingPlayableLectureCountOnLockMode());
        Restart(isOpen ? -364 * Day : Day);
        Assert.Equal(1, Settings.GetRemainingPlayableLectureCountOnLockMode());
    }

    /// <summary>A laptop sleeps at night. Where its clock was ahead and was set right, morning comes all the same.</summary>
    [Fact]
    public void MorningComesThoughTheClockWasAhead()
    {
        Set(LockType.Count, 1);
        Settings.UpdateLockCount();
        SetClock(-30 * 24);
        Assert.Equal(0, Settings.GetRemainingPlayableLectureCountOnLockMode());
        Game.Clock.CatchUp(Game.Clock.Shown.AddHours(21), TimeSpan.FromSeconds(Game.Clock.RealTime) + TimeSpan.FromHours(21));
        Game.StepUntil(static () => false, 1);
        Assert.Equal(1, Settings.GetRemainingPlayableLectureCountOnLockMode());
    }

    /// <summary>Whoever has played in the morning and flown west over the date line has that date once more, after a night.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AfterAFlightOverTheDateLineTheNextMorningComes(bool isClosed)
    {
        Set(LockType.Count, 1);
        (Lock.latestDay, Lock.latestDayBegan) = (Lock.latestDay.AddDays(1), Lock.latestDayBegan!.Value.AddHours(-4));
        Settings.UpdateLockCount();
        if (isClosed)
            Restart(10 * 3600);
        Assert.Equal(0, Settings.GetRemainingPlayableLectureCountOnLockMode());
        if (isClosed)
            Restart(12 * 3600);
        else
            Game.Clock.CatchUp(Game.Clock.Now.AddHours(22));
        Game.StepUntil(static () => false, 2);
        Assert.Equal(1, Settings.GetRemainingPlayableLectureCountOnLockMode());
        Settings.UpdateLockCount();
        Restart(600);
        Assert.Equal(0, Settings.GetRemainingPlayableLectureCountOnLockMode());
    }

    /// <summary>The clock of an old computer is years behind until the network sets it right, and somebody may set it back for a while.</summary>
    [Theory]
    [InlineData(LockType.Count, "back, right")]
    [InlineData(LockType.Count, "back, right, restart")]
    [InlineData(LockType.Count, "back, restart right")]
    [InlineData(LockType.Count, "restart back, right")]
    [InlineData(LockType.Time, "back, right")]
    [InlineData(LockType.Time, "back, restart right")]
    [InlineData(LockType.Time, "restart back, right")]
    public void AClockThatWasBehindChangesNothing(LockType type, string changes)
    {
        const int Away = 48;
        Set(type, type == LockType.Count ? 2 : 600);
        Settings.UpdateLockCount();
        Game.StepUntil(static () => false, 300);
        foreach (var change in changes.Split(", "))
            switch (change)
            {
                case "back": SetClock(-Away); break;
                case "right": SetClock(Away); break;
                case "restart" or "restart right": Restart(0); break;
                case "restart back": Restart(-Away * 3600); break;
            }
        Game.StepUntil(static () => false, 200);
        Assert.False(IsLocked);
        if (type == LockType.Count)
            Assert.Equal(1, Settings.GetRemainingPlayableLectureCountOnLockMode());
        else
            Assert.True(Game.StepUntil(() => IsLocked, 200));
    }

    /// <summary>Somebody sets the computer's clock, and no time passes by that.</summary>
    private void SetClock(int hours)
    {
        Game.Clock.CatchUp(Game.Clock.Shown.AddHours(hours), TimeSpan.FromSeconds(Game.Clock.RealTime));
        Game.StepUntil(static () => false, 1);
    }
}

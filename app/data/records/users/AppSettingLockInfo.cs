namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The parents' limit and what is used up of it.</summary>
public sealed class AppSettingLockInfo
{
    /// <summary>Nobody plays for so long without a night.</summary>
    private static readonly TimeSpan s_day = TimeSpan.FromHours(12);

    /// <summary>Whether it was changed since the settings were opened.</summary>
    public bool isChange { get; set; }
    public LockType lockType { get; set; }

    /// <summary>Null without a limit.</summary>
    public SettingViewOptionItemInfo? settingViewOptionItemInfo { get; set; }

    /// <summary>Whether the child was told that it is nearly over.</summary>
    public bool isViewNotice { get; set; }

    /// <summary>The lectures that were played since the limit began.</summary>
    public int currentCount { get; set; }

    public DateTime startLockDateTime { get; set; }

    /// <summary>The latest day on which it held, by whatever the computer's clock showed.</summary>
    public DateTime latestDay { get; set; }

    /// <summary>When it was first seen, in universal time; none where somebody has set the clock back since.</summary>
    public DateTime? latestDayBegan { get; set; }

    public bool IsCountLock => lockType == LockType.Count && settingViewOptionItemInfo is not null;
    public bool IsTimeLock => lockType == LockType.Time && settingViewOptionItemInfo is not null;

    /// <summary>The lectures that are left.</summary>
    public int RemainingCount => IsCountLock ? settingViewOptionItemInfo!.count - currentCount : int.MaxValue;

    /// <summary>Whether a morning with the date of the latest day is a new one. So it is for whoever has flown west over the date line, after a night.</summary>
    public bool HasSecondMorning(DateTime now) => now.ToUniversalTime() - latestDayBegan > s_day;

    /// <summary>How long the limit has held.</summary>
    public double SecondsSince(DateTime now) => (now - startLockDateTime).TotalSeconds;

    /// <summary>Sets another limit, or none.</summary>
    public void Change(LockType type, SettingViewOptionItemInfo? option) =>
        (isChange, lockType, settingViewOptionItemInfo, isViewNotice) = (true, type, option, false);

    /// <summary>Lets the limit begin now.</summary>
    public void Begin(DateTime now) => (currentCount, startLockDateTime, isViewNotice) = (0, now, false);
}

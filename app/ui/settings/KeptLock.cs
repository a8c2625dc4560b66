namespace Tovana.Common.Script.Manager.AppSetting.LockLecture;

/// <summary>
/// The parents' limit on the disk. Its time stands still while the app is closed, and never goes back, however the computer's clock is set. It
/// holds for a day: in the morning as much may be played again.
/// </summary>
internal sealed class KeptLock
{
    private const string File = "data/Lock.json";

    public LockType Type { get; set; }

    /// <summary>So many lectures or seconds; 0 without a limit.</summary>
    public int Limit { get; set; }

    public int PlayedLectures { get; set; }
    public double PlayedSeconds { get; set; }
    public bool IsNoticed { get; set; }

    /// <summary>Universal time: summer and winter time don't change it.</summary>
    public DateTime SavedAt { get; set; }

    /// <inheritdoc cref="AppSettingLockInfo.latestDay"/>
    public DateTime LatestDay { get; set; }

    /// <inheritdoc cref="AppSettingLockInfo.latestDayBegan"/>
    public DateTime? LatestDayBegan { get; set; }

    public static void Write(Game game, AppSettingLockInfo info) => new KeptFile<KeptLock>(game, File).Write(new KeptLock
    {
        Type = info.lockType,
        Limit = info.settingViewOptionItemInfo?.count ?? 0,
        PlayedLectures = info.currentCount,
        PlayedSeconds = info.IsTimeLock ? info.SecondsSince(game.Clock.Now) : 0,
        IsNoticed = info.isViewNotice,
        // Where the clock was ahead, and is right again, the next morning is that after the day that it shows.
        SavedAt = game.Clock.Shown.ToUniversalTime(),
        LatestDay = info.latestDay,
        LatestDayBegan = info.latestDayBegan,
    });

    public static AppSettingLockInfo Read(Game game)
    {
        var kept = new KeptFile<KeptLock>(game, File).Read();
        var (now, today) = (game.Clock.Now.ToUniversalTime(), CurriculumUtils.DayOf(game.Clock.Now));
        // Where the clock was ahead when it was saved, nobody knows when that was.
        var latest = new AppSettingLockInfo { latestDay = kept.LatestDay, latestDayBegan = kept.SavedAt > now ? null : kept.LatestDayBegan };
        var isNewMorning = kept.SavedAt != default && CurriculumUtils.DayOf(kept.SavedAt.ToLocalTime()) < today && (latest.latestDay != today || latest.HasSecondMorning(game.Clock.Now));
        var info = new AppSettingLockInfo
        {
            lockType = kept.Type,
            settingViewOptionItemInfo = kept.Limit > 0 ? LockOptions.Option(kept.Type, kept.Limit) : null,
            currentCount = kept.PlayedLectures,
            isViewNotice = kept.IsNoticed,
            latestDay = latest.latestDay,
            latestDayBegan = latest.latestDayBegan,
            startLockDateTime = kept.Type == LockType.Time && kept.Limit > 0 ? game.Clock.Now.AddSeconds(-Math.Min(kept.Limit, kept.PlayedSeconds)) : default,
        };
        if (isNewMorning)
        {
            if (latest.latestDay == today)
                info.latestDay = default;
            if (kept.Limit > 0)
                info.Begin(game.Clock.Now);
        }
        return info;
    }
}

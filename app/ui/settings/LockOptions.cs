namespace Tovana.Common.Script.Manager.AppSetting.LockLecture;

/// <summary>The limits that parents can choose, named in the language that was chosen.</summary>
internal static class LockOptions
{
    private const int Minute = 60, Hour = 3600;

    private static readonly int[] s_lectures = [1, 3, 6, 9, 15], s_seconds = [10 * Minute, 15 * Minute, 20 * Minute, 30 * Minute, Hour];

    public static SettingViewOptionItemInfo[] Of(LockType type) => [.. (type == LockType.Count ? s_lectures : s_seconds).Select(count => Option(type, count))];

    public static SettingViewOptionItemInfo Option(LockType type, int count)
    {
        var (key, number) = type == LockType.Count ? (count == 1 ? "CountOnce" : "CountRepeat", count) : count < Hour ? ("MinuteRepeat", count / Minute) : ("HourRepeat", count / Hour);
        return new(Game.Current.Locales.Fill(key, number), count);
    }
}

using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.AppSetting.LockLecture;

/// <summary>Where parents choose how many lectures or how much time a child may play. A limit must be taken away before another is set.</summary>
internal static class SettingView
{
    private const float RowStep = 140, ColumnStep = 430;

    private static readonly int[] s_counts = [1, 3, 6, 9, 15], s_minutes = [10, 15, 20, 30, 60];
    private static readonly Vector2 s_boxSize = new(1000, 920);

    public static void Build(Canvas canvas, AppSettingLockInfo info, Action close)
    {
        var box = canvas.Panel(Palette.Paper, 60, "settings").Place(new(0.5f), size: s_boxSize);
        Fill(box, info, info.lockType, info.settingViewOptionItemInfo, close);
        PopupCanvas.Pop(box);
    }

    private static void Fill(Image box, AppSettingLockInfo info, LockType type, SettingViewOptionItemInfo? chosen, Action close)
    {
        foreach (var old in box.Node.Children.ToArray())
            old.DestroyNow();
        var (words, isOpen) = (box.Game.Locales, info.settingViewOptionItemInfo is null);
        void Again(LockType other, SettingViewOptionItemInfo? option) => Fill(box, info, other, option, close);

        QuestionBox.AddClose(box, close);
        box.Text(words.Text("AppSettingLockSettingMainTitle"), 52).Place(new(0.5f, 1), new(0, -80), new(800, 80));
        foreach (var (tab, key, x) in new[] { (LockType.Count, "AppSettingLockSettingTopCountButtonTitle", -230f), (LockType.Time, "AppSettingLockSettingTopTimeButtonTitle", 230f) })
            box.PillButton(words.Text(key), tab == type ? Palette.Violet : Palette.Night.WithAlpha(0.3f), 400, () => Again(tab, null))
                .Place(new(0.5f, 1), new(x, -210)).IsTarget = isOpen && tab != type;
        var options = Options(words, type);
        for (var i = 0; i < options.Length; i++)
        {
            var option = options[i];
            box.PillButton(option.name, option == chosen ? Palette.Green : Palette.Blue, 390, () => Again(type, option))
                .Place(new(0.5f, 1), new(((i % 2) - 0.5f) * ColumnStep, -380 - (i / 2 * RowStep))).Button().Interactable = isOpen;
        }
        if (isOpen)
            box.RoundButton(Icons.Confirm, Palette.Green, 130, () => Set(chosen)).Place(new(0.5f, 0), new(0, 100), new(130)).Button().Interactable = chosen is not null;
        else
            box.PillButton(words.Text("AppSettingLockUnset"), Palette.Red, 400, () => Set(null)).Place(new(0.5f, 0), new(0, 100));

        void Set(SettingViewOptionItemInfo? option)
        {
            info.Change(type, option);
            Again(type, option);
        }
    }

    private static SettingViewOptionItemInfo[] Options(Locales words, LockType type)
    {
        return type == LockType.Count
            ? [.. s_counts.Select(count => new SettingViewOptionItemInfo(Repeat("CountRepeat", count), count))]
            : [.. s_minutes.Select(minutes => new SettingViewOptionItemInfo(minutes < 60 ? Repeat("MinuteRepeat", minutes) : Repeat("HourRepeat", minutes / 60), minutes * 60))];

        string Repeat(string key, int number) => words.Text(key).Replace("%S", $"{number}", StringComparison.Ordinal);
    }
}

using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.AppSetting.LockLecture;

/// <summary>Where parents choose how many lectures or how much time a child may play. A limit must be taken away before another is set.</summary>
internal sealed class SettingView(Image box, AppSettingLockInfo info, Action changed, Action close)
{
    private const float OptionWidth = 188, OptionHeight = 168, OptionStep = 208, LeastBetween = 0.5f, TabWidth = 380, RailHeight = 116;

    /// <summary>What was chosen on each page, also while the other one is seen.</summary>
    private readonly Dictionary<LockType, SettingViewOptionItemInfo?> _chosen = [];

    private static readonly Vector2 s_boxSize = new(1160, 820);

    private double _setAt = -LeastBetween;

    private Locales Words => box.Game.Locales;

    private bool IsOpen => info.settingViewOptionItemInfo is null;

    public static void Build(Canvas canvas, AppSettingLockInfo info, Action changed, Action close)
    {
        var box = canvas.Panel(Palette.Paper, 64, "SettingView").Place(new(0.5f), size: s_boxSize);
        box.HasShadow = true;
        new SettingView(box, info, changed, close).Show(info.lockType, info.settingViewOptionItemInfo);
        PopupCanvas.Pop(box);
    }

    private void Show(LockType type, SettingViewOptionItemInfo? chosen)
    {
        _chosen[type] = chosen;
        box.Node.DestroyChildrenNow();
        var isCount = type == LockType.Count;
        QuestionBox.AddClose(box, close);
        Line(Words.Text("AppSettingLockSettingMainTitle"), 58, -88, Fonts.Bold);
        AddTabs(type);
        Line(Words.Text(isCount ? "AppSettingLockSettingCountSubTitle" : "AppSettingLockSettingTimeSubTitle"), 38, -322);
        var options = LockOptions.Of(type);
        for (var i = 0; i < options.Length; i++)
            AddOption(options[i], (i - ((options.Length - 1) / 2f)) * OptionStep, options[i].count == chosen?.count, type);
        if (IsOpen)
        {
            var confirm = box.RoundButton(Icons.Confirm, Palette.Green, 180, () => Set(type, chosen)).Place(new(0.5f, 0), new(0, 130), new(180));
            if (chosen is not null)
                confirm.Node.ScaleTo(1.12f, 0.5f).Ease(Ease.InOutSine).BackAndForth().Unscaled();
            return;
        }
        Line(Words.Text(isCount ? "AppSettingSelectCountOptionNotice" : "AppSettingSelectTimeOptionNotice"), 30, -616, lines: 3);
        box.PillButton(Words.Text("AppSettingLockUnset"), Palette.Red, 400, () => Set(type, null)).Place(new(0.5f, 0), new(0, 76));
    }

    private void AddTabs(LockType type)
    {
        var rail = box.Panel(Palette.Night.WithAlpha(0.09f), RailHeight / 2, "Tabs").Place(new(0.5f, 1), new(0, -220), new((2 * TabWidth) + 16, RailHeight));
        foreach (var (tab, key, side) in new[] { (LockType.Count, "AppSettingLockSettingTopCountButtonTitle", -0.5f), (LockType.Time, "AppSettingLockSettingTopTimeButtonTitle", 0.5f) })
        {
            var isShown = tab == type;
            var button = rail.Panel(isShown ? Palette.Violet : Color.Clear, 50, key).Place(new(0.5f), new(side * TabWidth, 0), new(TabWidth, 100));
            button.HasShadow = isShown;
            button.Text(Words.Text(key)).Fill().Style = new() { Font = Fonts.Bold, Size = 42, Color = isShown ? Color.White : UiNodes.Ink.WithAlpha(0.6f) };
            button.TouchButton(() => Show(tab, _chosen.GetValueOrDefault(tab))).Interactable = isShown || IsOpen;
            button.IsTarget = !isShown;
        }
    }

    private void AddOption(SettingViewOptionItemInfo option, float x, bool isChosen, LockType type)
    {
        // Green is what holds.
        var card = box.Panel(!isChosen ? Color.White : IsOpen ? Palette.Violet : Palette.Green, 40, option.name).Place(new(0.5f, 1), new(x, -460), new(OptionWidth, OptionHeight));
        card.HasShadow = true;
        // The number stands by itself on all of them, not only where the words are long.
        card.Text(option.name.Replace(' ', '\n')).Fill(14, 10, 14, 10).Style = new() { Font = Fonts.Bold, Size = 40, Color = isChosen ? Color.White : UiNodes.Ink, Shrinks = true, LineHeight = 1.1f };
        card.TouchButton(() => Show(type, option)).Interactable = IsOpen || isChosen;
        card.IsTarget = IsOpen && !isChosen;
    }

    private void Line(string text, float size, float y, string font = "", int lines = 1)
    {
        var line = box.Text(text, size).Place(new(0.5f, 1), new(0, y), new(s_boxSize.X - 200, size * 1.4f * lines));
        line.Style = line.Style with { Font = font, Shrinks = true };
    }

    private void Set(LockType type, SettingViewOptionItemInfo? option)
    {
        // The second half of a double click would take back the first.
        var now = box.Game.Clock.RealTime;
        if (now - _setAt < LeastBetween)
            return;
        _setAt = now;
        info.Change(type, option);
        changed();
        _chosen.Clear();
        Show(type, option);
    }
}

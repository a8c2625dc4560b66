using Tovana.Common.Script.Manager.AppSetting.LockLecture;
using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Pages;

/// <summary>What parents set for all their children: how much they play, in which language, and whether there is music.</summary>
internal sealed class ParentSettings(Page page, IFamily family, Action changed)
{
    private const float Gap = 30, Radius = 48, NoteSize = 28, NoteFromBottom = 26;

    private Locales Words => page.Game.Locales;

    public void Build(UiRect column)
    {
        var height = (column.Size.Y - (2 * Gap)) / 3;
        AddLimit(Card(column, "AppSettingLockSettingMainTitle", 0, height));
        AddLanguages(Card(column, "FamilyLanguage", 1, height));
        AddMusic(Card(column, "FamilyMusic", 2, height));
    }

    private Image Card(UiRect column, string title, int index, float height)
    {
        var card = column.Panel(Color.White, Radius, title);
        card.Rect.Span(Corner.TopLeft, Corner.TopRight, new(0, -((index + 1) * height) - (index * Gap)), new(0, -index * (height + Gap)));
        card.HasShadow = true;
        card.Text(Words.Text(title)).Place(new(0.5f, 1), new(0, -54), new(card.Rect.Size.X - 60, 60)).Style = new() { Font = Fonts.Bold, Size = 40, Color = UiNodes.Ink, Shrinks = true };
        return card;
    }

    private void AddLimit(Image card)
    {
        var info = GameDataManager.Instance.appSettingLockInfo;
        var limit = info.settingViewOptionItemInfo is { } chosen ? LockOptions.Option(info.lockType, chosen.count).name : Words.Text("FamilyNoLimit");
        card.PillButton(limit, Palette.Violet, card.Rect.Size.X - 80, () => SetLimit().Forget()).Place(new(0.5f, 0), new(0, 96));
    }

    private async Task SetLimit()
    {
        await page.WaitFor(AppSettingManager.Instance.OpenSettings(isParentCheck: false));
        changed();
    }

    private void AddLanguages(Image card)
    {
        card.Text(Words.Text("FamilyLecturesInEnglish"), NoteSize, UiNodes.Ink).Place(new(0.5f, 0), new(0, NoteFromBottom), new(card.Rect.Size.X - 60, NoteSize * 1.4f));
        var languages = Words.Written().ToArray();
        var list = card.Dropdown(Palette.Violet, languages.Select(static language => language.NativeName), Array.IndexOf(languages, Words.Selected.Value), "Languages")
            .Place(new(0.5f, 0), new(0, 106), new(card.Rect.Size.X - 80, 88));
        list.Changes.Subscribe(index => Change(family.Settings with { Language = languages[index].Code })).AddTo(list);
    }

    private void AddMusic(Image card)
    {
        card.Image(new Sprite(Pictures.Get("musical-notes"))).Place(new(0.5f, 0), new(-70, 96), new(96));
        var toggle = card.Toggle(Palette.Green, family.Settings.HasMusic).Place(new(0.5f, 0), new(70, 96));
        toggle.Changes.Subscribe(isOn => Change(family.Settings with { HasMusic = isOn })).AddTo(toggle);
    }

    private void Change(FamilySettings settings)
    {
        page.Game.PlayEffect(TouchSounds.Touch);
        if (!page.Save(() => family.Change(settings)))
            return;
        Words.Select(settings.Language);
        changed();
    }
}

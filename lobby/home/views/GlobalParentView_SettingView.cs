using Tovana.Common.Script.Manager.Pages;
using Tovana.Lobby.ConsentPopup.Scripts;

namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Settings for the whole app: its language, what it fetches and keeps, and the agreement to its terms.</summary>
internal sealed class GlobalParentView_SettingView : Component
{
    private const float RowHeight = 132, LabelSize = 42, NoteSize = 30, Edge = 80, ControlWidth = 420, ButtonWidth = 640;

    private PopupCanvas _question = null!;
    private UiRect _rows = null!;
    private Action _ended = null!;
    private int _count;

    private Locales Words => Game.Locales;

    public static GlobalParentView_SettingView Create(Component page, Action ended)
    {
        var box = page.Box("Settings").Fill(Edge, 40, Edge, 40);
        var view = box.Node.Add<GlobalParentView_SettingView>(view => (view._rows, view._ended) = (box, ended));
        view.Build();
        return view;
    }

    /// <summary>Closes the open question, if there is one.</summary>
    public bool GoBack()
    {
        var isAsked = _question.IsShown;
        if (isAsked)
            _question.Hide();
        return isAsked;
    }

    protected override void OnDisable() => _question.Hide();

    private void Build()
    {
        // Beside the page: on it, it would be no larger than the page.
        _question = new PopupCanvas(Node.FindAbove<HomeMainEntry>()!.Node, "Question", UiOrder.Buttons);
        AddLanguages();
        if (!GameMainManager.BringsAllContent)
        {
            AddMobileData();
            Button("ParentDelete", Palette.Blue, () => DeleteContents().Forget());
        }
        Row($"{Words.Text("ParentVersion")} {GameDataManager.Instance.AppInfo.version}");
        Button("ParentEnd", Palette.Red, AskToEnd);
        TouchedFriend.Create(_rows, Cast.Dozo, Corner.BottomRight, new(-ControlWidth / 2, -10), 1.05f);
    }

    private void AddLanguages()
    {
        var languages = Words.Written().ToArray();
        var list = Row(Words.Text("FamilyLanguage"))
            .Dropdown(Palette.Violet, languages.Select(static language => language.NativeName), Array.IndexOf(languages, Words.Selected.Value), "Language")
            .Place(Corner.Right, new(-ControlWidth / 2, 0), new(ControlWidth, 88));
        list.Node.Parent!.Rect!.Text(Words.Text("FamilyLecturesInEnglish"), NoteSize, UiNodes.Ink.WithAlpha(0.65f), "Note").Place(Corner.BottomLeft, new(450, 22), new(900, NoteSize * 1.3f)).Style =
            new() { Size = NoteSize, Color = UiNodes.Ink.WithAlpha(0.65f), Align = Corner.Left };
        list.Openings.Subscribe(_ => Game.PlayEffect(HomeMainSoundKey.Drop)).AddTo(this);
        list.Changes.Subscribe(index => Choose(languages[index].Code)).AddTo(list);
    }

    /// <summary>The family keeps its language; the home screen then writes everything anew.</summary>
    private void Choose(string language)
    {
        var family = Game.Services.Find<IFamily>();
        try
        {
            family?.Change(family.Settings with { Language = language });
        }
        catch (IOException error)
        {
            Game.Log.Warning($"[GlobalParentView] {error.Message}");
        }
        Game.Services.Get<GrownUps>().GoOnWithSettings = true;
        Words.Select(language);
    }

    private void AddMobileData()
    {
        var toggle = Row(Words.Text("ParentMobileData")).Toggle(Palette.Green, GameDataManager.Instance.IsMobileDataUsed, "MobileData").Place(Corner.Right, new(-44, 0));
        toggle.Changes.Subscribe(isOn =>
        {
            Game.PlayEffect(HomeMainSoundKey.Drop);
            APIManager.Instance.SetIsCellularForDownloadContent(isOn);
        }).AddTo(toggle);
    }

    private async Task DeleteContents()
    {
        await GameDataManager.Instance.ClearCache(clearVideoCache: true);
        if (IsAlive)
            Tell("ParentDeleted");
    }

    private void AskToEnd() => _question.Show(0.6f, canvas => QuestionBox.Build(canvas, new(1000, 700), (Cast.Bimo, "curious"), Words.Text("ParentEndQuestion"),
        new(Icons.Back, Palette.Violet, Words.Text("Cancel"), _question.Hide),
        new(Icons.Confirm, Palette.Red, Words.Text("Confirm"), () => End().Forget())));

    /// <summary>Only when that is kept the app asks anew.</summary>
    private async Task End()
    {
        _question.IsOpen = false;
        if (!await Consent.Send(EGlobalUserAgreementMethod.Retreat))
        {
            Tell("ParentEndFailed");
            return;
        }
        TermsConditionsConsentPopup.AcceptedTermsConditionsConsent = false;
        _question.Hide();
        _ended();
    }

    /// <summary>Says something over the page.</summary>
    public void Tell(string key) => _question.Show(0.6f, canvas => QuestionBox.Build(canvas, new(900, 640), (Cast.Bimo, "idle"), Words.Text(key),
        new QuestionBox.Answer(Icons.Confirm, Palette.Green, Words.Text("Confirm"), _question.Hide)));

    private void Button(string key, Color color, Action clicked)
    {
        var button = Row("").PillButton(Words.Text(key), color, ButtonWidth, clicked);
        button.Place(Corner.Left, new(button.Rect.Size.X / 2, 0)).Node.Name = key;
    }

    private UiRect Row(string label)
    {
        var row = _rows.Box("Row");
        row.Span(Corner.TopLeft, Corner.TopRight, new(0, -(_count + 1) * RowHeight), new(0, -_count * RowHeight));
        _count++;
        var text = row.Text(label).Fill(right: ControlWidth + 20);
        text.Style = new() { Size = LabelSize, Color = UiNodes.Ink, Align = Corner.Left, Shrinks = true };
        return row;
    }
}

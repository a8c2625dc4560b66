using Tovana.Common.Script.Manager.Pages;

namespace Tovana.Lobby.HomeMain.Views;

/// <summary>What grown-ups read and set: a page about the app, and settings. The way to the children's pages is there, too.</summary>
public sealed class GlobalParentView : HomeMain_View
{
    private const float Radius = 56, PageTop = 156, PageEdge = 40;

    private readonly List<(Image Tab, TextGraphic Word, Node Page)> _tabs = [];
    private TopBar _bar = null!;
    private Image _page = null!;
    private GlobalParentView_AboutUsView _about = null!;
    private GlobalParentView_SettingView _settings = null!;

    public override HomeViewType viewType => HomeViewType.GlobalParentView;

    public override bool GoBack() => _settings.GoBack();

    protected override void Build()
    {
        _bar = TopBar.Create(this);
        _bar.Back(() => Manager.Entry.OnBackButtonClick());
        _page = this.Panel(Color.White, Radius, "Page");
        _page.HasShadow = true;
        _about = GlobalParentView_AboutUsView.Create(_page);
        _settings = GlobalParentView_SettingView.Create(_page, () => Manager.homeDataInfo.OnNext(HomeViewType.TermsConditionsConsent));
        AddTab("ParentAbout", _about.Node);
        AddTab("ParentSettings", _settings.Node);
        _bar.Pill(_bar.Right, "ChildrenPage", Game.Locales.Text("ParentChildren"), Palette.Green, () => Manager.Entry.OpenParentMainPage().Forget());
    }

    protected override void Arrange()
    {
        _bar.Rect.Size = new(Manager.ContentWidth, TopBar.Height);
        _page.Rect.Span(Corner.Bottom, Corner.Top, new(-Manager.ContentWidth / 2, PageEdge), new(Manager.ContentWidth / 2, -PageTop));
        _about.SetMargin(Manager.IsTargetTablet);
    }

    protected override Task Fill()
    {
        var grownUps = Game.Services.Get<GrownUps>();
        Open(grownUps.GoOnWithSettings ? 1 : 0);
        grownUps.GoOnWithSettings = false;
        if (Game.Files.HasFailed)
            _settings.Tell("ParentNotSaved");
        Game.Files.HasFailed = false;
        return Task.CompletedTask;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Game.Services.Get<GrownUps>().AreHere = true;
    }

    protected override void OnDisable()
    {
        Game.Services.Get<GrownUps>().AreHere = false;
        _settings.GoBack();
    }

    private void AddTab(string key, Node page)
    {
        var index = _tabs.Count;
        var tab = _bar.Pill(_bar.Left, key, Game.Locales.Text(key), Palette.Violet, () => Open(index));
        _tabs.Add((tab, tab.Node.Find<TextGraphic>()!, page));
    }

    private void Open(int index)
    {
        for (var i = 0; i < _tabs.Count; i++)
        {
            var (tab, word, page) = _tabs[i];
            page.IsSwitchedOn = i == index;
            tab.ColorTo(i == index ? Palette.Violet : Color.White, 0.25f);
            word.ColorTo(i == index ? Color.White : UiNodes.Ink, 0.25f);
        }
    }
}

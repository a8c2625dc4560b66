using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.Lobby.HomeMain.Views;

/// <summary>The head of the first page: for grown-ups, all games, and who plays. With several children, another one is two touches away.</summary>
public sealed class HomeMainViewTopUI : Component
{
    private UserInfoContainer _user = null!;
    private Image _others = null!;

    public TopBar Bar { get; private set; } = null!;
    public UiRect ParentButtonRT { get; private set; } = null!;
    public UiRect OverAllButtonRT { get; private set; } = null!;
    public UiRect UserInfoContainerButtonRT => _user.Node.Rect!;

    public static HomeMainViewTopUI Create(Component page, HomeMainViewManager manager)
    {
        var bar = TopBar.Create(page);
        var top = bar.Node.Add<HomeMainViewTopUI>(top => top.Bar = bar);
        top.Build(manager);
        return top;
    }

    /// <summary>Shows who plays now.</summary>
    public void Refresh()
    {
        _user.ResetUserData(GameDataManager.Instance.UserInfo);
        var others = Game.Services.Find<IFamily>()?.Children.Where(static child => child.Id != GameDataManager.Instance.GetKidId).ToArray() ?? [];
        _others.Node.IsSwitchedOn = others.Length > 0;
        _others.Node.DestroyChildrenNow();
        if (others.Length > 0)
            _others.Portrait(others[0].Picture, TopBar.Height * 0.7f).IsTarget = false;
    }

    private void Build(HomeMainViewManager manager)
    {
        ParentButtonRT = Bar.Disk(Pictures.Get("gear"), "Parents", manager.Entry.OnParentViewClick).Rect;
        OverAllButtonRT = Bar.Pill(Bar.Right, "All", Game.Locales.Text(GlobalStringKeyDefine.HomeMain_OverAllView_0), Palette.Violet,
            () => manager.homeDataInfo.OnNext(HomeViewType.HomeAllView), Pictures.Get("books")).Rect;
        _others = Bar.Right.Panel(Color.White.WithAlpha(0.75f), TopBar.Height / 2, "Children").Place(Corner.Middle, size: new(TopBar.Height));
        _others.HasShadow = true;
        _others.TouchButton(() => manager.homeDataInfo.OnNext(HomeViewType.Login), HomeMainSoundKey.Button);
        _user = UserInfoContainer.Create(Bar.Right, () => manager.homeDataInfo.OnNext(HomeViewType.MyPage));
    }
}

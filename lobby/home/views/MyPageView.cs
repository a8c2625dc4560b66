namespace Tovana.Lobby.HomeMain.Views;

/// <summary>The child's own page: who it is, what it likes, what it played last, and the pictures that it made.</summary>
public sealed class MyPageView : HomeMain_View
{
    private const float Gap = 36, Top = 38, BackRoom = 130, Bottom = 70, EmptyTop = ListHead.Height + 22;

    private TopBar _bar = null!;
    private MyPageView_Profile _profile = null!;
    private (HomeMain_LectureListPanel Panel, EmptyRow Empty) _favourites, _recent;
    private MyPageCourseWorkListPanel _works = null!;
    private bool _isTold;

    public override HomeViewType viewType => HomeViewType.MyPage;

    /// <summary>The child's pictures, also for the list that shows all of them.</summary>
    public CourseWorkInfoNTexture2DPairList CourseWorks { get; } = new();

    public override void UnloadCachingData() => CourseWorks.UnloadAllTextures();

    protected override void Build()
    {
        Scroll = this.Scroll().Fill(top: Top + MyPageView_Profile.Height + 8);
        var page = Scroll.Content.Node.Add<LineLayout>(static page =>
            (page.IsVertical, page.FitsHeight, page.Spacing, page.Padding, page.Align) = (true, true, Gap, new(0, Bottom, 0, 22), Corner.Top));
        _recent = AddRow(page, HomeViewType.RecentActivity, "video-game", Cast.Bimo);
        _favourites = AddRow(page, HomeViewType.FavoriteLecture, "red-heart", Cast.Vezez);
        _works = MyPageCourseWorkListPanel.Create(page, () => Leave(() => Manager.homeDataInfo.OnNext(HomeViewType.CourseWorkList)));
        _bar = TopBar.Create(this);
        _bar.Back(() => Manager.Entry.OnBackButtonClick());
        _profile = MyPageView_Profile.Create(this);
    }

    protected override void Arrange()
    {
        _bar.Rect.Size = new(Manager.ContentWidth, TopBar.Height);
        var width = Manager.ContentWidth - BackRoom;
        _profile.Node.Rect!.Place(Corner.Top, new(BackRoom / 2, -Top - (MyPageView_Profile.Height / 2)), new(width, MyPageView_Profile.Height));
        _favourites.Panel.OnCameraAspectChanged(Manager);
        _recent.Panel.OnCameraAspectChanged(Manager);
        _works.OnCameraAspectChanged(Manager);
        MarkLast();
    }

    protected override Task Fill()
    {
        _profile.SetUpProfile(Data.UserInfo, Login);
        Show(_favourites, "HomeFavourites", Data.BookmarkSceneDataInfoList);
        Show(_recent, "HomeRecent", Data.RecentActivitySceneDataInfoList);
        ShowWorks();
        FetchWorks().Forget();
        foreach (var row in Scroll!.Node.FindAll<EmptyRow>(Among.Active))
            row.OfferLogin(Data.IsNotLoginUser(), Login);
        MarkLast();
        Data.UpdateVisitedMyPageView(Data.GetKidId);
        // Whoever comes back from a lecture knows where it is.
        if (!_isTold && !SceneTransitionManager.Instance.IsCovered)
            this.Say("CoachYou").Forget();
        _isTold = true;
        return Task.CompletedTask;
    }

    /// <summary>Whoever has made pictures sees them first.</summary>
    private void ShowWorks()
    {
        _works.SetUp(CourseWorks.Texture2DPairList);
        _works.Node.SiblingIndex = CourseWorks.Texture2DPairList.Count > 0 ? 0 : -1;
    }

    /// <summary>Nobody waits for pictures that may be far away.</summary>
    private async Task FetchWorks()
    {
        await CourseWorks.LoadAllTextures();
        if (IsAlive)
            ShowWorks();
    }

    private void Login() => Leave(() => Manager.homeDataInfo.OnNext(HomeViewType.LoginDescription));

    /// <summary>Without a login a row only leads to one.</summary>
    private void Show((HomeMain_LectureListPanel Panel, EmptyRow Empty) row, string title, SceneDataInfoList? list)
    {
        var lectures = Data.IsNotLoginUser() ? [] : list?.SceneDataInfos.ToArray() ?? [];
        row.Panel.SetUp(Game.Locales.Text(title), lectures);
        row.Empty.Node.IsSwitchedOn = lectures.Length == 0;
    }

    private (HomeMain_LectureListPanel Panel, EmptyRow Empty) AddRow(Component page, HomeViewType all, string picture, SkeletonData friend)
    {
        var panel = HomeMain_LectureListPanel.Create(page, lecture => Leave(() => Manager.lectureDataInfo.OnNext(lecture)), () => Leave(() => Manager.homeDataInfo.OnNext(all)));
        (panel.Grows, panel.Head.Sign) = (true, Pictures.Get(picture));
        return (panel, EmptyRow.Create(panel, picture, friend).Fill(top: EmptyTop));
    }

    /// <summary>What was played last is marked in every row, wherever it was found.</summary>
    private void MarkLast()
    {
        foreach (var card in Scroll!.Node.FindAll<HomeMain_LectureCard>(Among.Active))
            card.IsMarked = card.Lecture is { } lecture && lecture.courseCode == Data.PrevSceneDataInfo?.courseCode;
    }
}

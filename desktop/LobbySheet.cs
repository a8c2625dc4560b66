using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Script.Manager.SceneTransition;
using Tovana.Desktop.Host;
using Tovana.Lobby;
using Tovana.Lobby.HomeMain.Script;
using Tovana.Lobby.HomeMain.Views;

namespace Tovana.Desktop;

/// <summary>The screens around the lectures, each in three shapes of window: as on a tablet, on most computers, and on a very wide one.</summary>
internal sealed partial class LobbySheet : IDisposable
{
    private const string Tour = "tour";
    private const int Height = 540, Many = 40;
    private const float Step = 1 / 60f, LongestWait = 30;

    private static readonly float[] s_shapes = [4 / 3f, 16 / 9f, 12 / 5f];
    private static readonly Dictionary<string, HomeViewType> s_views = new()
    {
        ["home"] = HomeViewType.HomeMain,
        [Tour] = HomeViewType.HomeMain,
        ["road"] = HomeViewType.Curriculum,
        ["catalogue"] = HomeViewType.HomeAllView,
        ["series"] = HomeViewType.CurationList,
        ["login"] = HomeViewType.LoginDescription,
        ["grownups"] = HomeViewType.GlobalParentView,
        ["terms"] = HomeViewType.TermsConditionsConsent,
        ["mine"] = HomeViewType.MyPage,
        ["recent"] = HomeViewType.RecentActivity,
        ["hearts"] = HomeViewType.FavoriteLecture,
        ["works"] = HomeViewType.CourseWorkList,
    };

    private readonly Game _game = new();
    private readonly Game.Scope _here;
    private readonly List<Texture> _pictures = [];

    private LobbySheet()
    {
        _here = _game.Enter();
        _game.Log.Received += static line => Console.Error.WriteLine(line.IsFailure ? $"{line.Text}\n{line.Trace}" : line.Text);
        LobbyScenes.AddTo(_game);
        var begun = AppStart.Begin(_game, static node => node.Add<DesktopHost>(), Lectures.All);
        Until(() => begun.IsCompleted);
        begun.GetAwaiter().GetResult();
    }

    /// <summary>What can be asked for.</summary>
    public static IEnumerable<string> Names => [.. s_views.Keys, Intro];

    /// <summary>Draws a screen as a child finds it that has played once. The code of a language shows it in that, "day" after the first day, "much" after many, "all" after the last. "full" shows it as if every lecture were built, and a subject its lectures, "older" those for older children. "guest" has no login; "work" opens a picture that the child has drawn, "list" the languages to choose from, "down" the next page of what is too long for the screen, and "server" shows what parents read where one gets it all.</summary>
    public static Picture Draw(string name, params string[] settings)
    {
        using var sheet = new LobbySheet();
        foreach (var word in settings)
            sheet._game.Locales.Select(word);
        if (name == Intro)
            return sheet.DrawIntro(settings.Contains("tablet") ? s_shapes[0] : settings.Contains("long") ? s_shapes[2] : s_shapes[1]);
        sheet.Play(settings.Contains("all") ? int.MaxValue : settings.Contains("much") ? Many : settings.Contains("day") ? CurriculumList.NumberOfLecturesPerDay : 1, knowsHome: name != Tour);
        if (settings.Contains("server"))
            sheet._game.Preferences.Set(RemoteSchool.Setting, "https://school.example");
        if (settings.Contains("guest"))
            GameDataManager.Instance.SetUserInfo((UserDataInfo?)null);
        if (settings.Contains("full"))
            GameDataManager.Instance.SetDummySceneResourceDataInfo(Json.Write(LectureCatalogue.Lectures.Select(static lecture => new SceneResourceDataInfo { resourceKey = lecture.Code })));
        GameDataManager.Instance.homeDataInfo.SetHomeOverAllViewCategoryData(settings.FirstOrDefault(OverAllViewCategoryType.values.Contains));
        GameDataManager.Instance.homeDataInfo.SetHomeOverAllViewLevelData(settings.Contains("older") ? KidLevel.SixAge : null);
        sheet.Open(s_views[name]);
        if (settings.Contains("work"))
        {
            sheet.Until(() => sheet.Find("Work") is not null);
            sheet.Touch("Work");
        }
        foreach (var shape in s_shapes)
        {
            sheet._game.Screen.FixAspect(shape);
            sheet.Wait(1);
            if (settings.Contains("down"))
            {
                foreach (var scroll in sheet._game.Scenes.FindAll<ScrollView>().Where(static scroll => scroll.Content.Size.Y > scroll.Rect.Size.Y))
                    scroll.Position = new(0, 1 - (scroll.Rect.Size.Y / (scroll.Content.Size.Y - scroll.Rect.Size.Y)));
                sheet.Wait(1);
            }
            sheet._pictures.Add(sheet._game.Screen.TakePicture(Height));
            // Each shape also shows the next page of what has several.
            if (name == Tour)
                sheet._game.Scenes.Find<HomeMainEntry>()!.OnBackButtonClick();
            sheet._game.Scenes.FindAll<Button>().FirstOrDefault(static button => button.Node.Name == "ParentSettings")?.Click();
            if (settings.Contains("list"))
                sheet._game.Scenes.FindAll<Dropdown>().FirstOrDefault()?.Open();
        }
        return sheet.Join();
    }

    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
        if (Directory.Exists(_game.Files.DataFolder))
            Directory.Delete(_game.Files.DataFolder, recursive: true);
    }

    /// <summary>A child who has been here before: it has finished lectures, of which it likes some, and drawn pictures in others.</summary>
    private void Play(int count, bool knowsHome)
    {
        var (family, data) = ((Family)_game.Services.Find<IFamily>()!, GameDataManager.Instance);
        family.HasSeenIntro(1);
        data.UpdateIntroSkipUser(1);
        if (knowsHome)
            data.UpdateCoachMarkSkipUser();
        var lectures = data.CurriculumListDataInfo!.GetLectures().Where(static lecture => !lecture.IsStillToCome()).Take(count).ToArray();
        foreach (var (i, lecture) in lectures.Index())
        {
            family.PlaysOf(1).Add("curriculum", lecture.id, $$"""{"isCompleted":true,"end":"{{_game.Clock.Now:yyyy-MM-dd'T'HH:mm:ss}}"}""");
            data.SetPlayedLecture(lecture.courseCode);
            if (i % 5 == 0)
                family.Like(1, lecture.courseCode!, isLiked: true);
            if (i % 5 == 1)
                family.Works.Add(1, "curriculum", lecture.id, Convert.ToBase64String(DrawingOf(lecture).ToTexture().ToJpeg()));
        }
        data.homeDataInfo.CurrentCurationOrder = 1;
    }

    private static Picture DrawingOf(LectureDataInfo lecture) => Picture.Draw("drawing", 960, 540, painter =>
    {
        painter.Fill(Shape.Box(new(-480, -270, 960, 540)), Color.Rgb(0xFFF8E7));
        painter.Draw(LectureCatalogue.Find(lecture.courseCode)!.Picture, Rect.Around(Vector2.Zero, new(420)));
    });

    private void Open(HomeViewType view)
    {
        GameDataManager.Instance.homeDataInfo.SetHomeViewType(view);
        GameMainManager.Instance.NextScene(GameDataManager.Instance.homeDataInfo);
        Until(() => _game.Scenes.Find<HomeMainEntry>() is not null && !SceneTransitionManager.Instance.IsCovered);
    }

    private void Until(Func<bool> condition)
    {
        if (!_game.StepUntil(condition, LongestWait))
            throw new TimeoutException("The home screen does not open.");
    }

    private void Wait(float seconds)
    {
        for (var time = 0f; time < seconds; time += Step)
            _game.Step(Step);
    }

    /// <summary>The first two side by side, the widest below them.</summary>
    private Picture Join()
    {
        var width = (float)Math.Max(_pictures[0].Width + _pictures[1].Width, _pictures[2].Width);
        return Picture.Draw("lobby", width, 2 * Height, painter =>
        {
            var (x, y) = (-width / 2, 0f);
            foreach (var picture in _pictures)
            {
                if (x + picture.Width > (width / 2) + 1)
                    (x, y) = (-width / 2, y - Height);
                painter.Draw(new Sprite(picture), new Rect(x, y, picture.Width, Height));
                x += picture.Width;
            }
        });
    }
}

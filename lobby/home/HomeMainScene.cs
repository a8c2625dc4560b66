using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace Tovana.Lobby.HomeMain.Script;

/// <summary>The home screen as a scene: one canvas, on which its views take turns.</summary>
public static class HomeMainScene
{
    public static void AddTo(Game game) => game.Assets.Add(HomeMainEntry.Name, static () => new SceneSource(HomeMainEntry.Name, static _ => Build()), HomeMainEntry.Name);

    private static void Build()
    {
        SceneBasics.Add();
        var home = new Node(HomeMainEntry.Name);
        var canvas = UiNodes.Canvas("Home", parent: home);
        canvas.Node.Add<CanvasResolution>();
        canvas.Ground();
        var manager = canvas.Node.Add<HomeMainViewManager>();
        Add<HomeMainView>(canvas, manager);
        Add<HomeMain_CurriculumView>(canvas, manager);
        Add<HomeMain_OverAllView>(canvas, manager);
        Add<CurationListView>(canvas, manager);
        Add<HomeMain_LoginDescriptionView>(canvas, manager);
        Add<GlobalParentView>(canvas, manager);
        Add<TermsConditionsConsentView>(canvas, manager);
        Add<MyPageView>(canvas, manager);
        Add<RecentActivityView>(canvas, manager);
        Add<FavoriteLectureView>(canvas, manager);
        Add<CourseWorkView>(canvas, manager);
        home.Add<HomeMainEntry>(entry => entry.ViewManager = manager);
    }

    private static void Add<T>(Canvas canvas, HomeMainViewManager manager) where T : HomeMain_View, new()
    {
        var node = new Node(typeof(T).Name, canvas.Node, active: false);
        node.Add<UiRect>().Fill();
        manager.RegisterUIView(node.Add<T>());
    }
}

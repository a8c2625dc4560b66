using Tovana.Lobby.HomeMain.Views.OverAllView;

namespace Tovana.Lobby.Tests;

/// <summary>The wall of all lectures.</summary>
public sealed class CatalogueTests : RunningLobby
{
    private HomeMain_OverAllView View => Home!.ViewManager.View<HomeMain_OverAllView>();

    private IEnumerable<SceneDataInfo> Shown => View.Node.FindAll<HomeMain_LectureCard>(Among.Active).Select(static card => card.Lecture!);

    /// <summary>Whoever comes back from a lecture finds it where it was, once.</summary>
    [Fact]
    public void ItStandsWhereTheChildLeftIt()
    {
        EverythingIsBuilt();
        Data.homeDataInfo.SetHomeMainScrollNormalizedPos(HomeViewType.HomeAllView, 0.5f);
        OpenHome(HomeViewType.HomeAllView);
        var list = View.Node.Find<ScrollView>()!;
        Assert.Equal(0.5f, list.Position.Y, 0.01f);
        Home!.OnBackButtonClick();
        Step(1);
        Home.ViewManager.homeDataInfo.OnNext(HomeViewType.HomeAllView);
        Step(1);
        Assert.Equal(1, list.Position.Y, 0.01f);
        var last = Data.OverAllListDataInfo![0].GetMathSubCategorySubjectGroups("Number")[^1].courses[^1];
        View.JumpTo(last.courseCode!);
        Step(1);
        Assert.Contains(last, Shown);
        Tap("ToTop");
        Step(1);
        Assert.Equal(1, list.Position.Y, 0.01f);

        // What the child chooses then begins at its top, also when home is loaded anew.
        Data.homeDataInfo.SetHomeMainScrollNormalizedPos(HomeViewType.HomeAllView, 0.5f);
        OpenHome(HomeViewType.HomeAllView);
        Assert.Equal(0.5f, View.Node.Find<ScrollView>()!.Position.Y, 0.01f);
        Tap("ToTop");
        Tap("Logic");
        OpenHome(HomeViewType.HomeAllView);
        Assert.Equal(1, View.Node.Find<ScrollView>()!.Position.Y, 0.01f);
    }

    /// <summary>There is no coding for the youngest, but a friend who shows the way to it.</summary>
    [Fact]
    public void EverySubjectLeadsToLectures()
    {
        OpenHome(HomeViewType.HomeAllView);
        foreach (var subject in new[] { "Logic", "Social", "Math", "Shape", "Coding" })
        {
            Tap(subject);
            Assert.Contains(subject, Data.homeDataInfo.homeOverAllViewDataInfo!.category, StringComparison.Ordinal);
            Assert.Equal(subject != "Coding", Shown.Any());
        }
        // It says so once, and not whenever newer lists have come.
        Until(static () => SoundManager.Instance.IsPlayingNar);
        Until(static () => !SoundManager.Instance.IsPlayingNar);
        ((Subject<Unit>)Data.ListsRefreshed).OnNext(Unit.Default);
        Assert.False(Game.StepUntil(static () => SoundManager.Instance.IsPlayingNar, 2));
        Tap("ShowThem");
        Assert.Equal(KidLevel.SixAge, Data.homeDataInfo.homeOverAllViewDataInfo!.level);
        Assert.All(Shown, static lecture => Assert.StartsWith("C", lecture.courseCode, StringComparison.Ordinal));
        Assert.NotEmpty(Shown);
        Tap("Math");
        Assert.Equal(KidLevel.SixAge, Data.homeDataInfo.homeOverAllViewDataInfo!.level);
    }

    /// <summary>The lab is divided into chapters with a head; the parts of mathematics are named above the list already.</summary>
    [Fact]
    public void ChaptersOfTheLabHaveAHead()
    {
        EverythingIsBuilt();
        var list = Data.OverAllListDataInfo!.Single(static list => list.level == KidLevel.SixAge);
        var lab = CatalogueRows.Create(list, "Lab", 5);
        Assert.Equal([1, 2, 3, 4], lab.Select(static row => row.Chapter).Where(static chapter => chapter > 0));
        Assert.Equal(list.lab.Sum(static chapter => chapter.courses.Count), lab.Sum(static row => row.Lectures.Count));
        Assert.DoesNotContain(CatalogueRows.Create(list, "Math/Number", 5), static row => row.Chapter > 0 || row.Friend is not null);
    }
}

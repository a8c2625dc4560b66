using Tovana.Common.Script.Common.SceneEvent;
using TovanaExamples.Dummy.API;

namespace Tovana.Lobby.Tests;

/// <summary>The whole start before a host that takes its time: it ends as before one that answers at once.</summary>
public sealed class LateHostTests : RunningLobby
{
    private const int Child = 5;

    protected override Func<Node, AbstractNativeAPI>? Host => null;

    protected override bool BeginsByItself => true;

    /// <summary>Where parents agree in the app, they aren't asked again; elsewhere nobody waits for the host, and the child comes later.</summary>
    [Theory]
    [InlineData("en-US", 0), InlineData("en-US", 0.3f), InlineData("en-US", 2), InlineData("en-US", 12)]
    [InlineData("ko-KR", 0), InlineData("ko-KR", 0.3f), InlineData("ko-KR", 2), InlineData("ko-KR", 12)]
    public void WhoIsLoggedInFindsItsOwnGames(string language, float seconds)
    {
        var host = StartAgain(language, seconds);
        Until(() => Home is not null && Data.GetKidId == Child && IsFree && Today().Length > 0);
        Assert.Equal(["MN402", "MN403"], Today().Select(static card => card.Lecture!.courseCode));
        Assert.Null(PopupManager.Instance.Popup);
        Until(() => host.HasHeardOfVersion);
    }

    [Theory]
    [InlineData(0.03f), InlineData(0.3f), InlineData(1), InlineData(3), InlineData(20)]
    public void ALectureThatTheHostAsksForOpensWheneverThatIs(float seconds)
    {
        StartAgain("en-US", DummyNativeAPI.AnswerSeconds);
        Until(() => Game.Scenes.Find<SceneLoadManager>() is not null);
        Step(seconds);
        APIManager.Instance.Node.Get<AbstractNativeAPI>()!.SceneEventSubject.OnNext((SceneEventKey.PlayLecture, """{"sceneOption":"MN403"}"""));
        Until(() => Data.CurrentSceneDataInfo?.courseCode == "MN403" && IsFree);
    }

    /// <summary>Nobody has agreed then, and parents are asked when the host can tell.</summary>
    [Fact]
    public void WhereTheHostCantTellOfAnAgreementTheStartGoesOn()
    {
        var host = StartAgain("en-US", DummyNativeAPI.AnswerSeconds);
        host.Answers[APIPath.GlobalUserAgreementPath("home")] = null;
        Until(() => Home is not null && IsFree);
        Assert.DoesNotContain(host.Requests, static request => request.Path.Contains("agree", StringComparison.Ordinal));
    }

    private static bool IsFree => !SceneTransitionManager.Instance.IsCovered && !SceneLoadManager.Instance.IsChanging;

    /// <summary>The second start of a family that has agreed, and whose child knows its friends.</summary>
    private HostScript StartAgain(string language, float seconds)
    {
        Until(() => Game.Scenes.Find<GameDataManager>() is { HasAppInfo: true });
        Data.UpdateIntroSkipUser(Child);
        Data.UpdateCoachMarkSkipUser();
        Restart();
        Game.Locales.Select(language);
        var host = Game.Services.Get<HostScript>();
        (host.AnswerSeconds, host.InstallKey, host.Child) = (seconds, "home", new() { id = Child, isPlayedIntro = true, level = new() { current = new() { code = KidLevel.SixAge } } });
        host.Answers[APIPath.GlobalUserAgreementPath("home")] = "Y";
        host.Answers[APIPath.GetCurriculumPath(Child, APIVersion.GetCurriculumAPI, null)] = Day("MN402", "MN403");
        host.Answers["/v1/school/curriculum"] = Day("MN401");
        return host;
    }

    private static string Day(params string[] codes) => Json.Write<Curriculum[]>([new()
    {
        round = 1,
        curriculumInfo = [new() { day = 1, courses = [.. codes.Select(static (code, i) => new LectureDataInfo { id = i + 1, day = 1, order = i + 1, courseCode = code, resourceCode = code, title = code })] }],
    }]);
}

using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Lobby.WebGLEntry.Scripts;
using TovanaExamples.Dummy.API;

namespace Tovana.Lobby.Tests;

/// <summary>The app on a web page, which has no home: the page names a lecture.</summary>
public sealed class WebPageTests : IDisposable
{
    private const string Curriculum = """[{"round":1,"curriculumInfo":[{"day":1,"courses":[{"id":1,"day":1,"courseCode":"MN401","resourceCode":"MN401","title":"Knock"}]}]}]""";

    private readonly Game _game = new();
    private readonly Game.Scope _here;
    private readonly Page _page = new();

    public WebPageTests()
    {
        _here = _game.Enter();
        _game.Services.Set<IWebPage>(_page);
        AppStart.Register(_game, host: null, Lectures.All);
        SceneBasics.Add();
    }

    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
    }

    [Theory]
    [InlineData("MN401", true, 0.1f), InlineData("MN401", true, 12), InlineData("H3922", false, 0.1f)]
    public void TheLectureOpensThatThePageNamesBeforeTheAppIsReady(string code, bool isKnown, float secondsToAnswer)
    {
        _game.Services.Get<HostScript>().AnswerSeconds = secondsToAnswer;
        new Node("WebGLEntryMain").Add<WebGLEntryMain>(static entry => entry.curriculumJson = Curriculum).StartLecture(code);
        Assert.True(_game.StepUntil(() => _page.Notices.Contains("InvokeShowErrorPopup") || _game.Scenes.Find<IShowsStage>() is { StageNow: 0 }, 30));
        Assert.Equal(isKnown, _page.Notices.Count == 0);
    }

    private sealed class Page : IWebPage
    {
        public List<string> Notices { get; } = [];

        public void Tell(string notice, params IReadOnlyList<string> details) => Notices.Add(notice);
    }
}

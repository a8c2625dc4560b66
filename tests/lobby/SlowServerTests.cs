using TovanaExamples.Dummy.API;

namespace Tovana.Lobby.Tests;

/// <summary>Home before a server that takes its time.</summary>
public sealed class SlowServerTests : RunningLobby
{
    protected override Func<Node, AbstractNativeAPI>? Host => null;

    /// <summary>Nothing is missing then: what the child has just finished is done, and the newer list shows when it comes.</summary>
    [Fact]
    public void AListThatIsUnderWayIsNoFailure()
    {
        var server = Game.Services.Get<HostScript>();
        foreach (var code in new[] { "MN401", "MN402", "MN403" })
            server.Lectures.Add(new() { id = server.Lectures.Count + 1, day = 1, order = server.Lectures.Count + 1, courseCode = code, resourceCode = code, title = "old" });
        OpenHome();
        // As the end of the lecture does.
        Today()[0].Lecture!.SetIsCompletedByClient(true);
        server.ListSeconds = 3;
        server.Lectures[1].title = "new";
        OpenHome();
        Assert.Null(PopupManager.Instance.Popup);
        Assert.Equal([true, false, false], Today().Select(static card => card.Lecture!.IsCompleted));
        Assert.Equal("old", Today()[1].Lecture!.title);
        Until(() => Today()[1].Lecture!.title == "new", 5);
        Assert.Equal([true, false, false], Today().Select(static card => card.Lecture!.IsCompleted));
    }

    /// <summary>The family sees older lists then, and hears so once, although both are refused.</summary>
    [Fact]
    public void AListThatIsRefusedLateIsMissedOnce()
    {
        var server = Game.Services.Get<HostScript>();
        OpenHome();
        server.ListSeconds = 3;
        (server.Answers["/v1/school/curriculum"], server.Answers["/v3/school/overall"]) = (null, null);
        OpenHome();
        Assert.Null(PopupManager.Instance.Popup);
        Until(static () => PopupManager.Instance.Popup?.popupOptionType == PopupOptionType.NotFindConfirm, 5);
        Step(1);
        Tap(Game.Locales.Text("Confirm"));
        Step(3);
        Assert.Null(PopupManager.Instance.Popup);
    }

    /// <summary>What the server answers is no list of series. To try again shows home anew, which asks for them by itself, and then the child has to be free.</summary>
    [Fact]
    public void WhoTriesAgainInVainIsAtHome()
    {
        Game.Services.Get<HostScript>().Answers["/v1/school/curation"] = """{"message":"later"}""";
        OpenHome();
        Answer(PopupOptionType.NotFindRetry, "Retry");
        Answer(PopupOptionType.NotFindConfirm, "Confirm");
        Step(5);
        Assert.Null(PopupManager.Instance.Popup);
        Assert.All(Failures, static line => Assert.Contains("SetCurationListData", line));
        Failures.Clear();

        void Answer(PopupOptionType question, string word)
        {
            Until(() => PopupManager.Instance.Popup?.popupOptionType == question);
            Step(1);
            Tap(Game.Locales.Text(word));
        }
    }
}

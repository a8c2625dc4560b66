/*
 * Plays the host and its server to see how the app deals with refusals, silence and late answers.
 * The constructor starts the app with a HostScript, which answers by its settings and records
 * requests; other tests use a SilentHost, which answers when told to. Waiting is done in game
 * time, so a limit such as 40 s passes quickly.
 */
using R3;

namespace Tovana.App.Tests.Data;

/// <summary>What the app asks of its host and its server.</summary>
public sealed class BridgeTests : GameTests
{
    private readonly HostScript _host = new() { Child = new() { id = 1 }, Lectures = { new() { id = 7, courseCode = "MN401", resourceCode = "MN401" } } };

    /// <summary>
    /// The host must be in place before the start, which already asks it for the child.
    /// </summary>
    public BridgeTests()
    {
        Game.Services.Set(_host);
        End(GameMainManager.InitializeAndDefaultSetting());
    }

    private static APIManager API => APIManager.Instance;
    private static GameDataManager Data => GameDataManager.Instance;

    [Fact]
    public void ARecordThatTheServerDidNotTakeIsSentBeforeTheNextListIsAskedFor()
    {
        Data.SetCurrentSceneData(_host.Lectures[0]);
        _host.IsRefusing = true;
        Assert.False(End(API.PostContentComplete(Finished()))!.IsSuccess);
        // The unsent record belongs to child 1. While child 2 is signed in, a list is fetched but
        // the record stays back, so there is still one request.
        Data.SetUserInfo(new UserDataInfo { id = 2 });
        End(API.GetCurriculumListTask());
        Assert.Single(_host.Requests);

        Data.SetUserInfo(new UserDataInfo { id = 1 });
        _host.IsRefusing = false;
        End(API.GetCurriculumListTask());
        End(API.GetCurriculumListTask());
        // The first list of child 1 sends the record again, unchanged, and the second finds
        // nothing left to send. Fetching lists adds nothing to Requests.
        Assert.Equal(2, _host.Requests.Count);
        Assert.Equal(_host.Requests[0], _host.Requests[1]);
        Assert.Equal("/v1/school/curriculum/7/progress?kidId=1", _host.Requests[1].Path);
    }

    [Fact]
    public void ARecordThatNobodyAnswersForHoldsUpNoListForLong()
    {
        Data.SetCurrentSceneData(_host.Lectures[0]);
        _host.IsRefusing = true;
        End(API.PostContentComplete(Finished()));
        (_host.IsRefusing, _host.IsSilent) = (false, true);
        // The resend gets no answer at all now, and the list has to come within 4 s nonetheless.
        var list = API.GetCurriculumListTask();
        Assert.True(Game.StepUntil(() => list.IsCompleted, 4));
    }

    [Fact]
    public void AChildWithoutAnAccountAsksForListsOnly()
    {
        // The cast picks the overload for text; null there means that nobody is signed in. Sending
        // then gives null instead of an error.
        Data.SetUserInfo((string?)null);
        Data.SetCurrentSceneData(_host.Lectures[0]);
        Assert.Null(End(API.PostContentComplete(Finished())));
        Assert.Null(End(API.ChangeKidLevel()));
        Assert.Contains("MN401", End(API.GetCurriculumListTask())!.jsonData);
        Assert.Empty(_host.Requests);
    }

    [Fact]
    public void AHostThatNeverAnswersHoldsNobodyUpButPeopleMayTakeTheirTime()
    {
        var host = new Node("silent").Add<SilentHost>();
        // Both questions about the network must fail in the end, also when they are asked
        // together. The settings page has no such limit, since a person may stay on it, and it
        // ends when the host reports it closed.
        var first = host.CheckNetworkData().FirstAsync();
        var network = host.CheckNetworkData().FirstAsync();
        var page = host.CallOpenSettingsPage().FirstAsync();
        Assert.True(Game.StepUntil(() => network.IsCompleted, 40));
        Assert.IsType<APIException>(network.Exception!.InnerException);
        Assert.True(first.IsFaulted);
        Assert.False(page.IsCompleted);

        host.Close();
        Assert.True(End(page));
    }

    /// <summary>A lecture and its kit may both want to know whether the app may listen.</summary>
    [Fact]
    public void PeopleAreAskedOnceForAPermissionAndAllWhoWaitHearTheAnswer()
    {
        var host = new Node("silent").Add<SilentHost>();
        // Two wait before any answer exists, and a single answer must serve both.
        Task<bool>[] askers = [host.CheckForAudioRecordPermissionData().FirstAsync(), host.CheckForAudioRecordPermissionData().FirstAsync()];
        Game.Step();
        host.Allow();
        Assert.Equal([true, true], askers.Select(End));
    }

    /// <summary>Under a page of the host nothing is heard, whatever is set on it; whoever wants no music has none afterwards either.</summary>
    [Theory]
    [InlineData("on"), InlineData("off")]
    public void WhatIsSetOnAPageOfTheHostIsHeardWhenItHasClosed(string music)
    {
        var cover = new NativeLoadingPopup();
        cover.NativeLoadingShow();
        API.AppSettingsInfoData.OnNext(Json.Write(new AppSettingsDataInfo { networkType = "on", enableBackgroundSound = music, languageKey = "de-DE" }));
        // The language changes at once, but the volume stays 0 until the cover is gone. Then music
        // gets 1 or 0 by its setting, and the other sounds 1.
        Assert.Equal(("de-DE", 0), (Game.Locales.Selected.Value.Code, SoundManager.Instance.MasterVolumeBGM));
        cover.NativeLoadingHide();
        Assert.Equal((music == "on" ? 1 : 0, 1), (SoundManager.Instance.MasterVolumeBGM, SoundManager.Instance.MasterVolumeSfx));
    }

    [Fact]
    public void TheAppStartsAlsoWhenItsHostNeverAnswers()
    {
        using var game = new Game();
        using var here = game.Enter();
        // A game of its own is needed, as the one from the constructor has already started with a
        // host that answers. Without an answer the app goes on as for a user who isn't signed in.
        game.Services.Set(new HostBinding(static node => node.Add<SilentHost>()));
        var start = GameMainManager.InitializeAndDefaultSetting();
        Assert.True(game.StepUntil(() => start.IsCompletedSuccessfully, 15));
        Assert.True(Data.IsNotLoginUser());
    }

    /// <summary>
    /// The level carries &amp; and = and /, which must be escaped, or the text would add a second
    /// kidId to the query.
    /// </summary>
    [Fact]
    public void WhatIsTextInAPathStaysText() =>
        Assert.Equal("/v1/school/curation?kidId=3&level=A%26kidId%3D4%2F..", APIPath.GetCurationPath(3, "A&kidId=4/.."));

    [Fact]
    public void AnEventThatTheHostTellsReachesWhoListensForItAlsoWhenAnotherCannotBeRead()
    {
        var host = new Node("silent").Add<SilentHost>();
        var heard = new List<string>();
        host.SceneEventSubject.Subscribe(one => heard.Add(one.eventName));
        // The details are broken JSON. The event is still passed on by its name, and the stream
        // must survive it for the next one.
        host.Tell("course", "{");
        host.Terminate();
        host.Tell("manageLock", "{}");
        Assert.Equal(["course", "manageLock"], heard);
    }

    private static ContentCompleteData Finished() => new() { sceneDataType = SceneDataType.Curriculum, progress = new() { isCompleted = true } };

    /// <summary>
    /// Leaves the questions of the base class open and lets a test hand in the answers by calling
    /// the callbacks that a host would call.
    /// </summary>
    private sealed class SilentHost : AbstractNativeAPI
    {
        public void Close() => OpenSettingsPageCallbackCallback(true);
        public void Allow() => CheckForAudioRecordPermissionCallback(true);

        public void Tell(string name, string details)
        {
            ChangedUnitySceneCallback(false);
            OnSceneEventReceivedFromNative(name, details);
        }
    }
}

/*
 * Feeds the app's data manager with user texts, network states and a small table of scenes, and
 * checks what it then answers. HostedApp supplies the running game, and Data leads to its manager.
 * Tests about downloads first load the table of scenes, then set marks and read them back through
 * Here. Restart opens a second game on the same options, so only what was saved can still be known
 * there.
 */
using System.Text.Json;
using R3;

namespace Tovana.App.Tests.Data;

/// <summary>What the app knows of the child, its host and its scenes.</summary>
public sealed class GameDataTests : HostedApp
{
    /// <summary>
    /// A stands twice, and the first entry counts, so A is remote. B is local by its dataPathType,
    /// although IsLocal says false. C is missing on purpose.
    /// </summary>
    private const string Scenes = """[{"resourceKey":"A","dataPathType":"remote"},{"resourceKey":"B","dataPathType":"local","IsLocal":false},{"resourceKey":"A","dataPathType":"local"}]""";

    [Fact]
    public void EverybodyHearsOfAnotherChildOrAgeButNotOfTheSameAgain()
    {
        var heard = new List<string?>();
        using var hearing = Data.UserInfoObservable.Subscribe(user => heard.Add($"{user.id} {user.level!.current!.code}"));
        Data.SetCurrentSceneData(Data.introDataInfo);
        Data.SetCurrentSceneData(Data.homeDataInfo);
        // A broken text throws and leaves the scenes as they were: home is current and intro is
        // the one before.
        Assert.Throws<JsonException>(() => Data.SetUserInfo("{"));
        Assert.Same(Data.introDataInfo, Data.PrevSceneDataInfo);

        Data.SetUserInfo(Child(1));
        // Neither the birth nor the repeated child is heard, because id and level code stay the
        // same.
        Data.SetUserInfo("""{"id":1,"level":{"current":{"code":"FOUR_TO_FIVE"}},"birth":"2021-03"}""");
        Data.SetUserInfo("""{"id":1,"level":{"current":{"code":"SCHOOL_COURSE"}}}""");
        Assert.Equal(("SCHOOL_COURSE", "Coding"), (Data.homeDataInfo.homeOverAllViewDataInfo!.level, Data.homeDataInfo.homeOverAllViewDataInfo.category));
        // An empty text stands for nobody: the id becomes -1, the level SIX_TO_SEVEN, and the
        // scene before is forgotten.
        Data.SetUserInfo("");
        Assert.Equal(["1 SCHOOL_COURSE", "-1 SIX_TO_SEVEN"], heard);
        Assert.Null(Data.PrevSceneDataInfo);
    }

    [Theory]
    [InlineData("wifi", "off", NetworkLoadableType.NetworkLoadable)]
    [InlineData("cellular", "off", NetworkLoadableType.Wifi)]
    [InlineData("cellular", "on", NetworkLoadableType.NetworkLoadable)]
    [InlineData("disabled", "on", NetworkLoadableType.Disabled)]
    [InlineData("wifi", "maybe", NetworkLoadableType.Disabled)]
    [InlineData("cellular", null, NetworkLoadableType.Wifi)]
    public void ContentComesOnlyOverANetworkThatTheParentsAllow(string network, string? setting, NetworkLoadableType expected)
    {
        Data.SetNetworkState(network);
        // A missing setting counts as off, so cellular gives Wifi, while an unknown word such as
        // maybe gives Disabled even on wifi.
        Data.SetAppSettingsInfoData(setting is null ? "" : $$"""{"networkType":"{{setting}}"}""");
        Assert.Equal(expected, Data.IsNetworkLoadable());
    }

    [Fact]
    public void WhatWasDownloadedIsKnownAfterARestartUntilASceneFails()
    {
        Data.InitializeSceneResourceData(Scenes);
        Assert.Equal((false, true, false), Here);
        Data.SetDownLoadCompleteScene("A");
        Data.SetDownLoadCompleteScene("C");
        Restart(() =>
        {
            Assert.Equal((true, true, true), Here);
            // The failure of A also takes the mark of C. B stays, since a local scene needs no
            // mark.
            Data.SetDownLoadFailScene("A");
            Assert.Equal((false, true, false), Here);
        });
        Restart(() => Assert.Equal((false, true, false), Here));
        Assert.Equal((true, true, false), (Data.IsLocalScene(Data.homeDataInfo), Data.IsLocalScene(new LectureDataInfo { resourceCode = "B" }), Data.IsLocalScene(Data.introDataInfo)));
    }

    [Fact]
    public void WithoutItsTableOfScenesTheAppDoesNotStart()
    {
        var start = Data.DefaultLectureDataSetting();
        Assert.True(Game.StepUntil(() => start.IsCompleted));
        Assert.IsType<ResourceException>(start.Exception!.InnerException);
        // Nothing, half a text and an entry without its key end in the same exception.
        foreach (var text in new[] { "", "{", "[{}]" })
            Assert.Throws<ResourceException>(() => Data.InitializeSceneResourceData(text));
    }

    private static (bool, bool, bool) Here => (Data.IsDownLoadScene("A"), Data.IsDownLoadScene("B"), Data.IsDownLoadScene("C"));

    /// <summary>
    /// The scenes are loaded before the list of downloads, and next runs while the second game is
    /// still the entered one.
    /// </summary>
    private void Restart(Action next)
    {
        using var game = new Game(Game.Options);
        using var here = game.Enter();
        GameDataManager.Initialize();
        Data.InitializeSceneResourceData(Scenes);
        Data.GetDownLoadListData();
        next();
    }
}

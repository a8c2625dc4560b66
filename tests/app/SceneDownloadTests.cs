/*
 * Opens scenes in the whole app while the sound they need lies on a local test server. The
 * constructor sets up the server, the host and two scenes, one for the lecture and one for home;
 * each test then changes the network, the disk space or the server, and calls Start before it asks
 * for a scene. A scene counts as open when the node it builds is found. Time moves only while
 * Until steps the game.
 */
using Tovana.Engine.Tests;

namespace Tovana.App.Tests;

/// <summary>Scenes whose content is on the web, in the whole app: they come, or the child is told, or goes home.</summary>
public sealed class SceneDownloadTests : IDisposable
{
    private const string Code = "MT101", File = "apple.wav";

    private readonly ServedFolder _server = new();
    private readonly Game _game = new();
    private readonly Game.Scope _here;
    private readonly HostScript _host = new();
    private readonly LectureDataInfo _lecture = new() { courseCode = Code, resourceCode = Code };

    public SceneDownloadTests()
    {
        _here = _game.Enter();
        _game.Services.Set(_host);
        _server.Files[File] = new byte[1000];
        _server.Publish(new ContentIndex.Asset("apple", "sound", [Code, "Default"], [File]));
        // Gives Web a handler with real sockets, so that its requests reach the served folder.
        _game.Services.Get<Web>().Handler = new SocketsHttpHandler();
        _game.Assets.Serve(_server.Address);
        // The scenes are built in memory; only apple.wav has to come from the server.
        foreach (var name in new[] { Code, "HomeMain" })
            _game.Assets.Add(name, () => new SceneSource(name, _ => new Node($"{name} stands")), AssetLabels.Of(name));
    }

    private static GameDataManager Data => GameDataManager.Instance;

    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void ASceneIsFetchedOnceAndThenNeedsNoNetwork()
    {
        Start();
        GameMainManager.Instance.NextScene(_lecture);
        Until(() => Stands(Code) && !SceneLoadManager.Instance.IsChanging);
        Assert.Equal(0, End(SceneLoadManager.Instance.GetDownLoadSize(_lecture)));

        // With the server closed and the network off, the lecture can open again only from what
        // was stored the first time. Home comes in between so that there is a scene to change
        // from.
        _server.Dispose();
        Data.SetNetworkState("disabled");
        GameMainManager.Instance.NextScene(Data.homeDataInfo);
        Until(() => Stands("HomeMain") && !SceneLoadManager.Instance.IsChanging);
        GameMainManager.Instance.NextScene(_lecture);
        Until(() => Stands(Code));
    }

    /// <summary>
    /// The last case leaves 900 bytes beyond 100 MiB, fewer than the 1000 of the file, and that
    /// counts as too little room.
    /// </summary>
    [Theory]
    [InlineData("disabled", long.MaxValue, PopupOptionType.NetWork)]
    [InlineData("lte", long.MaxValue, PopupOptionType.NetWorkSetting)]
    [InlineData("wifi", (100 << 20) + 900, PopupOptionType.NotFindConfirm)]
    public void WhatCannotBeFetchedNowIsToldAndTheOldSceneStays(string network, long free, PopupOptionType told)
    {
        _host.DiskSpace = new(long.MaxValue, free);
        Start();
        // Set after Start, which brings up the manager behind Data.
        Data.SetNetworkState(network);
        var before = _game.Scenes.Active;
        GameMainManager.Instance.NextScene(_lecture);
        Until(() => !SceneLoadManager.Instance.IsChanging);
        Assert.Equal(told, PopupManager.Instance.Popup?.popupOptionType);
        Assert.Equal((before, false), (_game.Scenes.Active, SceneTransitionManager.Instance.IsCovered));
        // Shows that the app decided before it fetched anything of the scene's content.
        Assert.DoesNotContain(File, _server.Requests);
    }

    [Fact]
    public void AFailedDownloadLeadsHome()
    {
        // The fault holds 10 bytes where the file has 1000.
        _server.Faults[File] = new byte[10];
        Start();
        GameMainManager.Instance.NextScene(_lecture);
        Until(() => Stands("HomeMain"));
        // The lecture that failed is remembered, although home is what stands now.
        Assert.Equal((_lecture, false), (Data.LoadFailScene, Stands(Code)));
        Assert.Contains(_host.Lines, static line => line.Code == nameof(ManagerExceptionType.SceneLoadFail));
    }

    [Fact]
    public void ASceneThatComesTooLateStaysAway()
    {
        // The scene's source arrives only when the test says so. Until then the app waits, gives
        // up and goes home.
        var arrival = new TaskCompletionSource<SceneSource>();
        _game.Assets.Add(Code, () => arrival.Task, AssetLabels.Of(Code));
        Start();
        GameMainManager.Instance.NextScene(_lecture);
        Until(() => Stands("HomeMain"));
        var builds = 0;
        arrival.SetResult(new SceneSource(Code, _ => builds++));
        // Gives the late source ten steps in which it could still be built.
        for (var i = 0; i < 10; i++)
            _game.Step();
        Assert.Equal((0, null), (builds, _game.Scenes.Find(Code)));
    }

    private void Start()
    {
        End(GameMainManager.InitializeAndDefaultSetting());
        // Marks the lecture's content as remote. This needs the managers, so it follows their
        // start.
        Data.SetDummySceneResourceDataInfo($$"""[{"resourceKey":"{{Code}}","dataPathType":"remote"}]""");
    }

    private bool Stands(string name) => _game.Scenes.Named($"{name} stands") is not null;

    /// <summary>
    /// Waits for success, so a failed task runs into the limit and fails the test. The version with
    /// a result stops at any end and throws the task's own exception.
    /// </summary>
    private void End(Task task) => Until(() => task.IsCompletedSuccessfully);

    private T End<T>(Task<T> task)
    {
        Until(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }

    private void Until(Func<bool> condition) => Assert.True(_game.StepUntil(condition, 100));
}

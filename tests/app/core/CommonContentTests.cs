/*
 * Loads the shared content through DefaultCommonAsset and checks the progress, the errors told and
 * the exceptions thrown. The constructor publishes one sound of 1000 bytes on a local server and
 * starts the app, but leaves the shared content for the tests to fetch. Load runs one attempt to
 * its end and gives back its exception, while progress and errors gather in two lists that live as
 * long as the test.
 */
using Tovana.Common.Script.Manager.Sound;

namespace Tovana.App.Tests.Core;

/// <summary>The content that all scenes share is fetched before the first of them.</summary>
public sealed class CommonContentTests : IDisposable
{
    private readonly ServedFolder _server = new();
    private readonly Game _game = new();
    private readonly Game.Scope _here;
    private readonly HostScript _host = new();
    private readonly List<float> _progress = [];
    private readonly List<string> _errors = [];

    public CommonContentTests()
    {
        _here = _game.Enter();
        _game.Services.Set(_host);
        _game.Services.Get<Web>().IsOnline = true;
        _game.Assets.Serve(_server.Address);
        _server.Files["home.wav"] = new byte[1000];
        _server.Publish(new ContentIndex.Asset("home", "sound", ["Home", "Default"], ["home.wav"]));
        CommonSounds.AddTo(_game);
        End(GameMainManager.InitializeAndDefaultSetting());
    }

    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void TheProgressRisesOverLabelsAndSounds()
    {
        Assert.Null(Load(_errors.Add));
        // Three steps of 26 lead to 78 and three smaller ones to 90, which is where this load ends
        // although its range goes up to 100. Values told more than once are dropped before
        // comparing.
        Assert.Equal([0, 26, 52, 78, 83, 86, 90], _progress.Distinct());
        Assert.Empty(_errors);
        Assert.True(SoundManager.Instance.CommonPlayFromKey(CommonSoundType.MN607_08_POP, CommonSoundVolume.MN607_08_POP) > 0);

        // What is here needs neither a network nor room.
        _host.DiskSpace = new(0, 0);
        GameDataManager.Instance.SetNetworkState("disabled");
        Assert.Null(Load(_errors.Add));
        Assert.Empty(_errors);
    }

    /// <summary>
    /// Exactly 100 MiB free leaves nothing for the 1000 bytes to fetch, so it counts as too little.
    /// The third name only tells the test to close the server.
    /// </summary>
    [Theory]
    [InlineData("disabled", long.MaxValue, "NetworkDisabled")]
    [InlineData("wifi", 100 << 20, "DiskSpaceFail")]
    [InlineData("no catalogue", long.MaxValue, "CommonLoadFail")]
    public void WhatStandsInTheWayIsToldOrFails(string network, long free, string reason)
    {
        _host.DiskSpace = new(long.MaxValue, free);
        GameDataManager.Instance.SetNetworkState(network);
        if (network == "no catalogue")
            _server.Dispose();
        Assert.Null(Load(_errors.Add));
        // With someone to tell, the reason goes to the callback and the task ends well. Without
        // one, the same reason comes as a ResourceException.
        Assert.Equal([reason], _errors);
        Assert.Equal(reason, Assert.IsType<ResourceException>(Load(null)).Message);
        Assert.Empty(_progress);
    }

    private Exception? Load(Action<string>? errorAction)
    {
        var load = GameMainManager.Instance.DefaultCommonAsset(_progress.Add, errorAction, 0, 100);
        Assert.True(_game.StepUntil(() => load.IsCompleted, 100));
        // The task wraps what was thrown in an AggregateException, so the inner one is given back,
        // or null when nothing went wrong.
        return load.Exception?.InnerException;
    }

    private void End(Task task) => Assert.True(_game.StepUntil(() => task.IsCompletedSuccessfully, 100));
}

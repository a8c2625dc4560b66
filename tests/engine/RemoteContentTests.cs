namespace Tovana.Engine.Tests;

/// <summary>Content in a folder on the web, over a real connection. The game's time stands still while the network works.</summary>
public sealed class RemoteContentTests : IDisposable
{
    private readonly ServedFolder _server = new();
    private Game _game = new(new GameOptions { Simulated = false });
    private Game.Scope _here;

    public RemoteContentTests()
    {
        _here = _game.Enter();
        _server.Files["sounds/apple.wav"] = Sound(100);
        _server.Files["sounds/pear.wav"] = Sound(200);
        Publish();
        _game.Assets.Serve(_server.Address);
    }

    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void WhatWasFetchedOnceIsUsedWithoutANetwork()
    {
        _game.Assets.Add("home", static () => new NodeSource("home", static _ => { }), "Home");
        Assert.Empty(_server.Requests);
        Assert.Equal(["apple"], Result(_game.Assets.Locate(null, "MN401", "Default")).Select(static location => location.Address));
        Assert.Equal(_server.Files["sounds/apple.wav"].Length, Missing("MN401"));

        Assert.Equal(100, Result(_game.Assets.Begin<SoundClip>("apple")).Frames);
        Assert.Equal(0, Missing("MN401"));

        _server.Dispose();
        _here.Dispose();
        _game.Dispose();
        _game = new Game(_game.Options);
        _here = _game.Enter();
        _game.Assets.Serve(_server.Address);
        Assert.Equal(100, End(_game.Assets.Load<SoundClip>("apple"))!.Frames);
        Assert.IsType<WebException>(Failure(_game.Assets.Begin<SoundClip>("pear")));
    }

    [Fact]
    public void AFileThatWasDamagedHereIsFetchedAgain()
    {
        Result(_game.Assets.Fetch(Result(_game.Assets.Locate(null, "MN401"))));
        var kept = $"content/files/{Assert.Single(_game.Files.List("content/files"))}";
        _game.Files.Write(kept, _game.Files.Read(kept)![..^40]);
        Assert.Equal(100, Result(_game.Assets.Begin<SoundClip>("apple")).Frames);
        Assert.Equal(2, CountSounds());
    }

    [Theory, InlineData("cut"), InlineData("wrong"), InlineData("refused")]
    public void ABadAnswerFailsAndLeavesOnlyWhatIsGoodOfIt(string fault)
    {
        var file = _server.Files["sounds/apple.wav"];
        _server.Faults["sounds/apple.wav"] = fault switch
        {
            "cut" => file[..^10],
            "wrong" => [.. file[..^1], 77],
            _ => null,
        };
        var fetch = _game.Assets.Fetch(Result(_game.Assets.Locate(null, "MN401")));
        Assert.IsType<WebException>(Failure(fetch));
        Assert.Equal(file.Length, Missing("MN401"));
        Assert.Equal(fault == "cut" ? 1 : 0, _game.Files.List("content/files").Count);

        _server.Faults.Clear();
        Assert.True(Result(_game.Assets.Fetch(Result(_game.Assets.Locate(null, "MN401")))));
        Assert.Equal(0, Missing("MN401"));
    }

    [Fact]
    public void AFileIsFetchedOnceForAllAndGivenUpWithTheLast()
    {
        var locations = Result(_game.Assets.Locate(null, "Default"));
        var all = locations.Sum(static location => location.Files[0].Size);
        _server.Allow(all / 4);
        var (one, other) = (_game.Assets.Fetch(locations), _game.Assets.Fetch(locations));
        Until(() => one.Bytes == all / 4 && CountSounds() == 2);
        Assert.Equal((0.25f, 0.25f, false), (one.ByteProgress, other.Progress, one.IsDone));

        one.Release();
        Until(() => one.IsDone);
        Assert.False(other.IsDone);
        other.Release();
        Until(() => other.IsDone);

        _server.Allow(long.MaxValue);
        Assert.True(Result(_game.Assets.Fetch(locations)));
        Assert.Equal(4, CountSounds());
        _game.Assets.Clear(locations);
        Assert.Equal(all, _game.Assets.MissingBytes(locations));
    }

    [Fact]
    public void AnUpdateFetchesWhatChangedAndABrokenOneChangesNothing()
    {
        Result(_game.Assets.Fetch(Result(_game.Assets.Locate(null, "Default"))));
        Assert.Empty(Result(_game.Assets.FindUpdates()));

        _server.Files["sounds/pear.wav"] = Sound(300);
        Publish();
        _server.Faults["catalogue.json"] = "{}"u8.ToArray();
        var updates = Result(_game.Assets.FindUpdates());
        Assert.IsType<WebException>(Failure(_game.Assets.Update(updates)));
        Assert.Equal(0, Missing("Default"));

        _server.Faults.Clear();
        Result(_game.Assets.Update(updates));
        Assert.Equal(_server.Files["sounds/pear.wav"].Length, Missing("Default"));
        Assert.Equal(300, Result(_game.Assets.Begin<SoundClip>("pear")).Frames);
        Assert.Equal(2, _game.Files.List("content/files").Count);
    }

    [Fact]
    public void WhatIsJustComingArrivesThoughThereIsANewCatalogue()
    {
        _server.Allow(50);
        var fetch = _game.Assets.Fetch(Result(_game.Assets.Locate(null, "MN401")));
        Until(() => fetch.Bytes == 50);
        _server.Files["sounds/pear.wav"] = Sound(300);
        Publish();
        Result(_game.Assets.Update(Result(_game.Assets.FindUpdates())));
        _server.Allow(long.MaxValue);
        Assert.True(Result(fetch));
        Assert.Equal(0, Missing("MN401"));
    }

    [Theory, InlineData("http://shop.test/content"), InlineData("content")]
    public void ContentComesOverASafeConnectionOnly(string address) =>
        Assert.Throws<ArgumentException>(() => _game.Assets.Serve(address));

    private int CountSounds() => _server.Requests.Count(static path => path.StartsWith("sounds/", StringComparison.Ordinal));

    private static byte[] Sound(int frames)
    {
        using var file = new MemoryStream();
        using (var writer = new WavWriter(file, 1, SoundClip.StandardRate))
            writer.Write(new float[frames]);
        return file.ToArray();
    }

    private void Publish() => _server.Publish(
        new("apple", "sound", ["MN401", "Default"], ["sounds/apple.wav"]),
        new("pear", "sound", ["MN402", "Default"], ["sounds/pear.wav"]),
        new("later", "hologram", ["MN401", "Default"], ["sounds/pear.wav"]));

    private long Missing(string label) => _game.Assets.MissingBytes(_game.Assets.Find(null, label));

    private T Result<T>(AssetOperation<T> operation)
    {
        Until(() => operation.IsDone);
        Assert.Null(operation.Error);
        return operation.Result!;
    }

    private T End<T>(Task<T> task)
    {
        Until(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }

    private Exception? Failure<T>(AssetOperation<T> operation)
    {
        Until(() => operation.IsDone);
        Assert.Equal(AssetStatus.Failed, operation.Status);
        return operation.Error;
    }

    private void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            _game.Step(0);
            return condition();
        },
        20000));
}


/*
 * Checks sizing, fetching, clearing and giving up downloads against a local server. Two clocks are
 * at work: Until waits in real time for the network and steps the game by zero, while Pass moves
 * the game's time in tenths of a second. That lets a test say exactly how long a download has
 * stood still. Download writes progress, outcome and errors into one list, where their types tell
 * them apart.
 */
namespace Tovana.App.Tests.Core;

/// <summary>What the app does with content on the web. The game's time stands still while the network works, and is moved by the test.</summary>
public sealed class DownloadTests : IDisposable
{
    private const string Label = "MN401", File = "sounds/apple.wav";

    private readonly ServedFolder _server = new();
    private readonly Game _game = new(new GameOptions { Simulated = false });
    private readonly Game.Scope _here;
    private readonly List<object> _told = [];

    public DownloadTests()
    {
        _here = _game.Enter();
        AssetReferenceLoadManager.Initialize();
        _server.Files[File] = new byte[1000];
        _server.Files["locale.wav"] = new byte[10];
        _server.Publish(
            new("apple", "sound", [Label, "Default"], [File]),
            new("ni hao", "sound", [Label, "Locale-zh-CN"], ["locale.wav"]));
        _game.Assets.Serve(_server.Address);
    }

    private static AssetReferenceLoadManager Assets => AssetReferenceLoadManager.Instance;

    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void ALabelIsSizedFetchedAndClearedInTheChosenLanguage()
    {
        Assert.Equal(1000, End(Assets.CheckDownloadFileSizeWithCheckCatalogAndUpdate(Label)));
        _game.Locales.Select("zh-TW");
        // The chosen zh-TW also takes the content labelled zh-CN, so its 10 bytes join the 1000
        // that every language gets.
        Assert.Equal(1010, End(Assets.CheckDownloadFileSizeWithCheckCatalogAndUpdate(Label)));

        Assert.Equal(["apple", "ni hao"], End(Download()).Select(static location => location.Address));
        Assert.Equal([true], _told.OfType<bool>());
        _told.Clear();
        End(Download());
        End(Download("nothing"));
        // A label that is already here tells 1 and success at once; an unknown one tells 0, but
        // also success, as there is nothing to fetch.
        Assert.Equal([1f, true, 0f, true], _told);

        Assert.True(End(Assets.FileCheckClearDependencyCacheAsync(Label)));
        Assert.Equal(1010, End(Assets.CheckDownloadFileSizeWithLoadResourceLocations(Label)));
    }

    [Fact]
    public void ADownloadThatStandsStillIsGivenUpAndCanBeTriedAgain()
    {
        _server.Allow(0);
        var download = Download();
        Until(() => _server.Requests.Contains(File));
        // Ten seconds without a first byte don't end the download.
        Pass(tenths: 100);
        Assert.False(download.IsCompleted);

        _server.Allow(400);
        // 400 of 1000 bytes have come. Waiting for this makes sure that the time passed next
        // counts from the last progress.
        Until(() => _told.Contains(0.4f));
        Pass(tenths: 28);
        Assert.False(download.IsCompleted);
        // After 2.8 seconds of standing still the download was running, and after 3.1 it is given
        // up, so the limit lies between them.
        Pass(tenths: 3);
        End(download);
        Assert.Equal([false, false, "error"], _told.Where(static one => one is not float));

        _server.Allow(long.MaxValue);
        _told.Clear();
        End(Download());
        Assert.Equal([true], _told.OfType<bool>());
    }

    [Fact]
    public void WithoutItsCatalogueNoLabelCountsAsDownloaded()
    {
        // Closed before anything was asked, so the catalogue never arrives.
        _server.Dispose();
        Assert.Empty(End(Assets.LoadResourceLocations(Label, null, () => _told.Add("query"))));
        End(Download());
        Assert.Equal(["query", false, "error"], _told);
        // These calls have no error callback, so the failure comes out of the task.
        Assert.ThrowsAny<Exception>(() => End(Assets.CheckDownloadFileSizeWithCheckCatalogAndUpdate(Label)));
        Assert.ThrowsAny<Exception>(() => End(Assets.DownLoadSceneData(Label)));
    }

    private Task<IReadOnlyList<AssetLocation>> Download(string label = Label) =>
        Assets.DownLoadSceneData(label, part => _told.Add(part), isThere => _told.Add(isThere), () => _told.Add("error"));

    private T End<T>(Task<T> task)
    {
        Until(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }

    private void Pass(int tenths)
    {
        for (; tenths > 0; tenths--)
            _game.Step(0.1f);
    }

    private void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(
        () =>
        {
            // A step of zero lets the game take up what the network has finished without its time
            // moving on. The 20000 are real milliseconds.
            _game.Step(0);
            return condition();
        },
        20000));
}

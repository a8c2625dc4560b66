/*
 * Lets the real download code fetch small files from a local ServedFolder into a game's own folder
 * and checks requests, progress, files and errors. Offer puts videos and their list on the server,
 * Start reads the lists, and Load fetches what the scene with the label EN101 needs. Tests that
 * offer something new after Start clear the known server list and read it again, or reset the
 * manager. Waiting goes through Until, which steps the game without letting its time pass.
 */
using R3;
using System.Security.Cryptography;
using System.Text;
using Tovana.Common.Script.Common.Model;

namespace Tovana.App.Tests.Core;

/// <summary>Videos that lie on a server: this computer plays it. Time stands still while the network works.</summary>
public sealed class VideoDownloadTests : IDisposable
{
    /// <summary>
    /// The double slash belongs to the path: files are served and requests compared under exactly
    /// this text.
    /// </summary>
    private const string Label = "EN101", Root = "school/resource/common//videos";

    private readonly ServedFolder _server = new();
    private readonly string _content = Directory.CreateTempSubdirectory().FullName;
    private readonly Game _game;
    private readonly Game.Scope _here;
    private readonly List<float> _progress = [];
    private readonly List<Exception> _errors = [];

    /// <summary>
    /// The build record must lie in the content folder and the server's address must be set before
    /// the managers load. The scene data then names two remote videos, one and two, for the label.
    /// </summary>
    public VideoDownloadTests()
    {
        File.WriteAllText(Path.Combine(_content, "buildRecord.json"), """{"release":{"addressableProfile":"CDN"}}""");
        _game = new(new GameOptions { Simulated = false, ContentFolder = _content });
        _here = _game.Enter();
        _game.Services.Set(new ContentServers { Production = $"{_server.Address}/" });
        BuildRecordInfoManager.Initialize();
        GameDataManager.Initialize();
        VideoDownLoadManager.Initialize();
        End(BuildRecordInfoManager.Instance.LoadBuildRecordAsync());
        Data.SetDummySceneResourceDataInfo(Json.Write(new[]
        {
            new SceneResourceDataInfo { resourceKey = Label, dataPathType = SceneResourceDataPathType.Remote, videoNames = ["one", "two"] },
        }));
    }

    private static VideoDownLoadManager Videos => VideoDownLoadManager.Instance;
    private static GameDataManager Data => GameDataManager.Instance;

    /// <summary>
    /// The game goes before the server and the folder, because it works with both.
    /// </summary>
    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
        _server.Dispose();
        Directory.Delete(_content, recursive: true);
    }

    [Fact]
    public void AScenesVideosAreFetchedOnceAndAgainOnlyWhenTheServerHasOthers()
    {
        Offer(("one", "first", "Normal"), ("two", "second", "LowEnd"));
        Start();
        Assert.Null(Data.GetVideoPath(Label, "one", false));
        Load();
        // The list comes first, then each video from the folder of the quality that the list names
        // for it, whichever folder the list itself lies in.
        Assert.Equal([$"{Root}/Normal/videoInfo.json", $"{Root}/Normal/one.mp4", $"{Root}/LowEnd/two.mp4"], _server.Requests);
        Assert.Equal((1f, true), (_progress[^1], _progress.Order().SequenceEqual(_progress)));
        Assert.Equal("first", File.ReadAllText(Data.GetVideoPath(Label, "one", false)!));

        // The next run of the app finds them on the disk.
        Videos.Reset();
        Offer(("one", "first", "Normal"), ("two", "new second", "LowEnd"));
        Start();
        // Start has just asked for the list again; clearing here leaves the requests for videos
        // alone to be compared.
        _server.Requests.Clear();
        Load();
        Assert.Equal([$"{Root}/LowEnd/two.mp4"], _server.Requests);
        Assert.Equal("new second", File.ReadAllText(Videos.DownLoadVideoExits("two")!));

        End(Videos.RemoveVideo("one"));
        Assert.Equal((false, null), (Videos.LocalHasVideo("one"), Videos.DownLoadVideoExits("one")));
        End(Videos.CachingClearCache());
        // Both must be gone: the folder on the disk and the entries in memory.
        Assert.False(Directory.Exists(_game.Files.PathOf("videos")) || Videos.LocalVideoList.Count > 0);
    }

    /// <summary>A connection that ends again and again, and an app that is closed meanwhile: nothing is fetched twice.</summary>
    [Fact]
    public void ALargeVideoGoesOnWhereItBrokeOff()
    {
        // The server breaks off after 20 MiB, so 70 MiB take four requests: 20, 20, 20 and 10.
        // Starting over each time would never get past the first 20.
        var film = new string('a', 70 << 20);
        Offer(("one", film, "Normal"), ("two", "second", "Normal"));
        _server.MostAtOnce = 20 << 20;
        Start();
        Load();
        Assert.Equal(film.Length, new FileInfo(Data.GetVideoPath(Label, "one", false)!).Length);
        Assert.Equal((4, 1f), (_server.Requests.Count(static path => path.EndsWith("one.mp4", StringComparison.Ordinal)), _progress[^1]));
        Assert.Equal(_progress.Order(), _progress);

        Offer(("one", "another film", "Normal"), ("two", "second", "Normal"));
        Videos.ServerVideoList.Clear();
        End(Videos.GetServerVideoList());
        // A leftover that is a true beginning, 9 of 12 bytes, as if the app had been closed during
        // the download. The result must be the whole film.
        _game.Files.Write("videos/one.mp4.part", "another f");
        Load();
        Assert.Equal("another film", File.ReadAllText(Videos.DownLoadVideoExits("one")!));
        // This leftover is longer than the film and no beginning of it. The film must come out
        // right all the same, without any of the old bytes.
        _game.Files.Write("videos/one.mp4.part", "what was there before");
        End(Videos.RemoveVideo("one"));
        Load();
        Assert.Equal("another film", File.ReadAllText(Videos.DownLoadVideoExits("one")!));
    }

    /// <summary>
    /// The true content is "first". "fi" is too short, "other" has the right length but another
    /// hash, so a look at the size wouldn't find it, and null stands for a download that fails.
    /// </summary>
    [Theory, InlineData("fi"), InlineData("other"), InlineData(null)]
    public void WhatArrivesDamagedOrNotAtAllIsAFailureAndLeavesTheOldOne(string? sent)
    {
        Offer(("one", "older", "Normal"), ("two", "second", "Normal"));
        Start();
        Load();
        Offer(("one", "first", "Normal"), ("two", "second", "Normal"));
        _server.Faults[$"{Root}/Normal/one.mp4"] = sent is null ? null : Encoding.UTF8.GetBytes(sent);
        Videos.ServerVideoList.Clear();
        End(Videos.GetServerVideoList());

        var failure = Assert.Throws<VideoException>(Load);
        Assert.Equal((ManagerExceptionType.VideoDownLoad, true), (failure.ErrorType, failure.Message.StartsWith("CDNone Video Down Fail!! \n", StringComparison.Ordinal)));
        // The failure reaches the caller twice, as the exception of the task and through the error
        // callback.
        Assert.Single(_errors);
        Assert.Equal("older", File.ReadAllText(Videos.DownLoadVideoExits("one")!));
    }

    /// <summary>
    /// The list is missing, is a web page as a login gate would send it, or is valid JSON without
    /// content. All three count as no list.
    /// </summary>
    [Theory, InlineData(null), InlineData("<html>Log in first</html>"), InlineData("null")]
    public void WithoutAListWhatIsHereIsGoodAndWhatIsMissingFails(string? list)
    {
        if (list is not null)
            _server.Files[$"{Root}/Normal/videoInfo.json"] = Encoding.UTF8.GetBytes(list);
        _game.Files.Write("videos/one.mp4", "kept");
        _game.Files.Write("videos/one.avi", "the same name");
        _game.Files.Write("videos/two.json", "no video");
        Start();
        Assert.False(Data.videoDataState.isServerListLoadComplete);
        Assert.Equal(["one"], Videos.LocalVideoList.Keys);

        // The scene fails because two is nowhere. The video one is taken from the disk without
        // asking the server for it.
        Assert.Throws<VideoException>(Load);
        Assert.Equal("one", End(Videos.DownloadVideo("one")));
        Assert.DoesNotContain(_server.Requests, static path => path.EndsWith(".mp4", StringComparison.Ordinal));
    }

    [Fact]
    public void AVideoThatTheServerNoLongerHasIsKeptAndNoNameLeadsElsewhere()
    {
        _game.Files.Write("videos/one.mp4", "kept");
        // The name would lead out of the video folder. The entry is dropped from the list, and
        // asking for it directly fails.
        Offer(("../data/two", "evil", "Normal"));
        Start();
        Assert.Equal("one", End(Videos.DownloadVideo("one")));
        Assert.Empty(Videos.ServerVideoList);
        Assert.Throws<VideoException>(() => End(Videos.DownloadVideo("../data/two")));
        Assert.Throws<ArgumentException>(static () => new ContentServers { Production = "http://content.example/" });
    }

    /// <summary>Whoever offers videos has a folder listed. That another one of the same name is here changes nothing, and the app doesn't take them for its own.</summary>
    [Fact]
    public void TheListOfAFolderIsWhatAServerOffers()
    {
        _game.Files.Write("videos/one.mp4", "kept");
        Start();
        _game.Files.Write("offered/one.mp4", "first");
        _game.Files.Write("offered/two.mp4", "second");
        var list = End(Videos.LocalVideoCheck(_game.Files.PathOf("offered")));
        Offer(("one", "first", "Normal"), ("two", "second", "Normal"));
        // Hash and size must be written the same way on both sides, in the same order, or an app
        // would take equal files for different ones.
        Assert.Equal(End(Videos.RequestRemoteVideoList()).Select(static video => (video.Key, video.Value.Hash, video.Value.FileSize)), list.Select(static video => (video.Key, video.Value.Hash, video.Value.FileSize)));
        Assert.Equal(["one"], Videos.LocalVideoList.Keys);
    }

    /// <summary>
    /// The first case is small by its name alone, despite its memory and screen. For the others
    /// 2048 MB and 1920 by 1080 just suffice, upright or lying; one less of either makes them
    /// small.
    /// </summary>
    [Theory]
    [InlineData("Tab P11", 8000, 2560, 1600, true)]
    [InlineData("PC", 2048, 1080, 1920, false)]
    [InlineData("PC", 2047, 1920, 1080, true)]
    [InlineData("PC", 8000, 1919, 1080, true)]
    public void SmallComputersGetSmallVideosUnlessSomebodyChooses(string name, int memory, int width, int height, bool isLowEnd)
    {
        (_game.Device.Name, _game.Device.MemoryMegabytes, _game.Device.Resolution) = (name, memory, new(width, height));
        Assert.Equal(isLowEnd ? "LowEnd" : "Normal", $"{Videos._GetVideoSpecForDevice()}");
        // Each call moves on to the next option, in this order, and reads the list that belongs to
        // it. No list is offered here, so what counts is the path asked for.
        foreach (var option in new[] { "Normal", "LowEnd", "ByDevice" })
        {
            var isDone = false;
            Videos.ChangeVideoSpecOption().Subscribe(_ => isDone = true);
            Until(() => isDone);
            Assert.Equal(option, $"{Videos.CurrentVideoSpecOption}");
            Assert.Equal($"{Root}/{(option == "ByDevice" ? isLowEnd ? "LowEnd" : "Normal" : option)}/videoInfo.json", _server.Requests.Last());
        }
    }

    /// <summary>
    /// The list is replaced as a whole and lies under Normal, whatever the quality of its videos,
    /// while video files offered earlier stay on the server. FileSize counts characters, which
    /// equals the bytes as long as the content is ASCII.
    /// </summary>
    private void Offer(params (string Name, string Content, string Quality)[] videos)
    {
        foreach (var (name, content, quality) in videos)
            _server.Files[$"{Root}/{quality}/{name}.mp4"] = Encoding.UTF8.GetBytes(content);
        _server.Files[$"{Root}/Normal/videoInfo.json"] = Encoding.UTF8.GetBytes(Json.Write(videos.ToDictionary(static video => video.Name, static video => new VideoInfo
        {
            FileName = video.Name,
            SpecName = video.Quality,
            Hash = Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(video.Content))),
            FileSize = $"{video.Content.Length}",
        })));
    }

    private void Start() => End(Videos.VideoDataSetting());

    /// <summary>What the change of scenes does before the scene.</summary>
    private void Load()
    {
        // Progress starts anew with each load, so that its order can be checked. Errors are kept
        // for the whole test.
        _progress.Clear();
        End(Videos.LocalVideoHasWithLabel(Label));
        End(Videos.DownloadVideoWithLabel(Label, null, _progress.Add, _errors.Add));
    }

    private T End<T>(Task<T> task)
    {
        End((Task)task);
        return task.Result;
    }

    private void End(Task task)
    {
        Until(() => task.IsCompleted);
        // Throws the task's own exception rather than an AggregateException, which Assert.Throws
        // with an exact type relies on.
        task.GetAwaiter().GetResult();
    }

    /// <summary>It may take as long as this computer needs, but it mustn't stand still.</summary>
    private void Until(Func<bool> condition)
    {
        // Every 20 s without success the bytes sent are compared with those of the round before.
        // The first round compares with -1 and passes, so a complete standstill fails after about
        // 40 s, while a slow download may go on.
        for (var sent = -1L; !SpinWait.SpinUntil(IsSo, 20000); sent = _server.Sent)
            Assert.NotEqual(sent, _server.Sent);

        bool IsSo()
        {
            _game.Step(0);
            return condition();
        }
    }
}

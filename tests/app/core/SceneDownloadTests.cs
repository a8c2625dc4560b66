/*
 * Opens a lecture that needs both a sound and a film from a local server, with the app set up from
 * a build record on disk. The constructor writes the record, fills the server and makes the game
 * over that folder; Start then brings up the managers and the game's data. The tests follow the
 * scene through fetching, reopening offline, clearing, refusal, failure and late arrival. Until
 * steps the game and is the only way its time moves, apart from a few single steps.
 */
using System.Security.Cryptography;
using Tovana.Common.Script.Common.Model;
using Tovana.CommonManager.GameData.ScriptableObjects;

namespace Tovana.App.Tests.Core;

/// <summary>Scenes whose content is on the web, in the whole app: they come, or the child is told, or goes home.</summary>
public sealed class SceneDownloadTests : IDisposable
{
    private const string Code = "MT101", Film = "Picnic";
    /// <summary>
    /// The server's files are keyed by these paths, so they must match what the app asks for,
    /// including the double slash.
    /// </summary>
    private const string Content = "school/resource/mobile_device/", Videos = "school/resource/common//videos/Normal/", File = $"{Content}apple.wav";

    private readonly string _packaged = Directory.CreateTempSubdirectory().FullName;
    private readonly ServedFolder _server = new() { Folder = Content };
    private readonly Game _game;
    private readonly Game.Scope _here;
    private readonly HostScript _host = new();
    private readonly LectureDataInfo _lecture = new() { courseCode = Code, resourceCode = Code };

    public SceneDownloadTests()
    {
        // Written before the game is made, so that the record is there whenever the content folder
        // is read.
        System.IO.File.WriteAllText(Path.Combine(_packaged, "buildRecord.json"), """{"release":{"addressableProfile":"CDN"}}""");
        _server.Files[File] = new byte[1000];
        // Published under its short name, as the server's Folder supplies the rest of the path.
        _server.Publish(new ContentIndex.Asset("apple", "sound", [Code, "Default"], ["apple.wav"]));
        _server.Files[$"{Videos}{Film}.mp4"] = new byte[500];
        // Size and hash describe the same 500 bytes that are served above. If the film's bytes
        // change, both must change with them.
        _server.Files[$"{Videos}videoInfo.json"] = System.Text.Encoding.UTF8.GetBytes(Json.Write(new Dictionary<string, VideoInfo>
        {
            [Film] = new() { FileName = Film, FileSize = "500", Hash = Convert.ToHexString(MD5.HashData(new byte[500])), SpecName = "Normal" },
        }));

        // Made here and not at the field, because it needs the folder and the record in it.
        _game = new(new GameOptions { ContentFolder = _packaged });
        _here = _game.Enter();
        (_game.Device.MemoryMegabytes, _game.Device.Resolution) = (8000, new(2560, 1440));
        _game.Services.Set(_host);
        // The address ends in a slash because the paths above start without one.
        _game.Services.Set(new ContentServers { Production = $"{_server.Address}/" });
        _game.Services.Get<Web>().IsOnline = true;
        // Ties the film to the lecture; without this row only the sound would belong to it.
        _game.Assets.Add(LectureResourceDataTable.Address, static () => new LectureResourceDataTable([new ResourceDataInfo(Code, Code, "", [Film])]));
        foreach (var name in new[] { Code, "HomeMain" })
            _game.Assets.Add(name, () => new SceneSource(name, _ => new Node($"{name} stands")), AssetLabels.Of(name));
    }

    /// <summary>
    /// Looked up at each use, as the manager is brought up only by Start.
    /// </summary>
    private static GameDataManager Data => GameDataManager.Instance;

    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
        _server.Dispose();
        Directory.Delete(_packaged, recursive: true);
    }

    [Fact]
    public void ASceneIsFetchedOnceAndThenNeedsNoNetwork()
    {
        Start();
        // 1000 bytes of sound and 500 of film.
        Assert.Equal(1500, End(SceneLoadManager.Instance.GetDownLoadSize(_lecture)));
        var progress = new List<float>();
        SceneLoadManager.Instance.LoadAdditiveSceneWithWaitTask(_lecture, progressAction: progress.Add);
        Until(() => Stands(Code) && !SceneLoadManager.Instance.IsChanging);
        // Equal to its sorted self, so the progress never falls, and the next line makes sure it
        // ends at 100.
        Assert.Equal(progress.Order(), progress);
        Assert.Equal(100, progress[^1]);
        Assert.Equal(0, End(SceneLoadManager.Instance.GetDownLoadSize(_lecture)));

        // From here on only stored content can open the lecture, as neither the server nor the
        // network is left.
        _server.Dispose();
        Data.SetNetworkState("disabled");
        GameMainManager.Instance.NextScene(Data.homeDataInfo);
        Until(() => Stands("HomeMain") && !SceneLoadManager.Instance.IsChanging);
        GameMainManager.Instance.NextScene(_lecture);
        Until(() => Stands(Code));

        End(GameMainManager.Instance.ClearCache(clearVideoCache: true));
        Assert.False(Data.IsDownLoadScene(Code));
        // Both files have to be fetched again. The server is closed by now, so the size comes from
        // what the app already knows about them.
        Assert.Equal(1500, End(SceneLoadManager.Instance.GetDownLoadSize(_lecture)));
    }

    /// <summary>
    /// The last case leaves 1400 bytes beyond 100 MiB. That would do for the sound alone, but not
    /// for the 1500 of sound and film together.
    /// </summary>
    [Theory]
    [InlineData("disabled", long.MaxValue, PopupOptionType.NetWork)]
    [InlineData("lte", long.MaxValue, PopupOptionType.NetWorkSetting)]
    [InlineData("wifi", (100 << 20) + 1400, PopupOptionType.NotFindConfirm)]
    public void WhatCannotBeFetchedNowIsToldAndTheOldSceneStays(string network, long free, PopupOptionType told)
    {
        _host.DiskSpace = new(long.MaxValue, free);
        Start();
        Data.SetNetworkState(network);
        var before = _game.Scenes.Active;
        GameMainManager.Instance.NextScene(_lecture);
        Until(() => !SceneLoadManager.Instance.IsChanging);
        Assert.Equal(told, PopupManager.Instance.Popup?.popupOptionType);
        Assert.Equal((before, false), (_game.Scenes.Active, SceneTransitionManager.Instance.IsCovered));
        // Refused before the sound was asked for.
        Assert.DoesNotContain(File, _server.Requests);
    }

    /// <summary>The loader asks, and whoever brings in what all scenes share.</summary>
    [Fact]
    public void AllWhoAskASlowHostForRoomHearItsAnswer()
    {
        Start();
        _host.AnswerSeconds = 12;
        // Both questions are put before the game is stepped, so the second comes while the host
        // still owes the first its answer. Each must end with true.
        var answers = new[] { SceneLoadManager.Instance.UseDownLoad(_lecture), SceneLoadManager.Instance.UseDownLoad(_lecture) };
        Assert.Equal([true, true], answers.Select(End));
    }

    /// <summary>
    /// Either file alone is enough to lead home, but the host is told a different reason for the
    /// sound than for the film.
    /// </summary>
    [Theory]
    [InlineData(File, nameof(ManagerExceptionType.SceneLoadFail))]
    [InlineData($"{Videos}{Film}.mp4", nameof(ManagerExceptionType.VideoDownLoad))]
    public void AFailedDownloadLeadsHome(string file, string reason)
    {
        _server.Faults[file] = new byte[10];
        Start();
        GameMainManager.Instance.NextScene(_lecture);
        Until(() => Stands("HomeMain"));
        // The scene doesn't open with half its content, and the failed lecture is remembered.
        Assert.Equal((_lecture, false), (Data.LoadFailScene, Stands(Code)));
        Assert.Contains(_host.Lines, line => line.Code == reason);
    }

    [Fact]
    public void ASceneThatComesTooLateStaysAway()
    {
        // Lets the test hold back the scene until the app has given up on it and gone home.
        var arrival = new TaskCompletionSource<SceneSource>();
        _game.Assets.Add(Code, () => arrival.Task, AssetLabels.Of(Code));
        Start();
        GameMainManager.Instance.NextScene(_lecture);
        Until(() => Stands("HomeMain"));
        var builds = 0;
        arrival.SetResult(new SceneSource(Code, _ => builds++));
        for (var i = 0; i < 10; i++)
            _game.Step();
        // The late scene is neither built nor found, so it can't push home aside.
        Assert.Equal((0, null), (builds, _game.Scenes.Find(Code)));
    }

    private void Start()
    {
        End(GameMainManager.InitializeAndDefaultSetting());
        // Reads the game's data, among it the table that names the film, so the managers have to
        // be up first.
        End(GameMainManager.Instance.DefaultGameDataInit());
    }

    private bool Stands(string name) => _game.Scenes.Named($"{name} stands") is not null;

    /// <summary>
    /// A task that fails never meets this condition, so the wait runs out and fails the test. The
    /// version below throws the task's own exception instead.
    /// </summary>
    private void End(Task task) => Until(() => task.IsCompletedSuccessfully);

    private T End<T>(Task<T> task)
    {
        Until(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }

    private void Until(Func<bool> condition) => Assert.True(_game.StepUntil(condition, 100));
}

using Tovana.Engine.Tests;
using Tovana.Lobby.Entry.Script;
using TovanaExamples.Dummy.API;

namespace Tovana.Lobby.Tests;

/// <summary>The first start of an app that has to fetch what all scenes share.</summary>
public sealed class ContentOnTheWebTests : IDisposable
{
    private readonly string _packaged = Directory.CreateTempSubdirectory().FullName;
    private readonly ServedFolder _server = new() { Folder = "school/resource/mobile_device/" };
    private readonly Game _game;
    private readonly Game.Scope _here;

    public ContentOnTheWebTests()
    {
        File.WriteAllText(Path.Combine(_packaged, "buildRecord.json"), """{"release":{"addressableProfile":"CDN"}}""");
        _server.Files[$"{_server.Folder}pop.wav"] = new byte[1000];
        _server.Publish(new ContentIndex.Asset("pop", "sound", ["Common", "Default"], ["pop.wav"]));
        _game = new(new GameOptions { ContentFolder = _packaged });
        _here = _game.Enter();
        _game.Services.Set(new ContentServers { Production = $"{_server.Address}/" });
        _game.Services.Get<Web>().IsOnline = true;
        AppStart.Register(_game, host: null, []);
        LobbyScenes.AddTo(_game);
    }

    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
        _server.Dispose();
        Directory.Delete(_packaged, recursive: true);
    }

    /// <summary>The host doesn't tell by itself that there is a network now.</summary>
    [Fact]
    public void WhoTriesAgainWithANetworkGetsOn()
    {
        var host = _game.Services.Get<HostScript>();
        host.NetworkType = "disabled";
        EntryScene.Open(_game).Forget();
        Assert.True(_game.StepUntil(static () => PopupManager.Current?.Popup is not null, 60));
        host.NetworkType = NetworkType.Wifi;
        PopupManager.Instance.Popup!.confirmCallBack!(default);
        Assert.True(_game.StepUntil(() => _server.Requests.Contains($"{_server.Folder}pop.wav"), 60));
    }
}

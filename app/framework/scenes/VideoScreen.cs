using Tovana.Common.Script.BaseFramework.Video;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Sets up what a lecture needs to show videos: the screen, the players, and the offer to skip.</summary>
public static class VideoScreen
{
    /// <summary>Above the scene, below the cover that hides changes of stages.</summary>
    private const int Order = 10_000;

    public static MediaPlayerController Add(Node entry, string code)
    {
        var canvas = UiNodes.Canvas("Video", order: Order);
        canvas.Panel(Color.Black).Fill();
        var screen = new Node("Screen", canvas.Node).Add<VideoImage>().Fill();
        canvas.Node.IsSwitchedOn = false;

        var players = new Node("VideoPlayers");
        var pool = players.Add<MediaPlayerPool>();
        (pool.resourceCode, pool.mediaPlayerPrefab) = (code, new Node("VideoPlayer", players, active: false).Add<VideoPlayer>());
        entry.Add<VideoSkipController>();
        return players.Add<MediaPlayerController>(own => (own.displayCanvas, own.displayUGUI, own.mediaPlayerPool) = (canvas, screen, pool));
    }
}

using Tovana.Common.Script.BaseFramework.Video;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Sets up what a lecture needs to show videos: the screen, the players, and the offer to skip.</summary>
public static class VideoScreen
{
    /// <summary>What shall lie over a video stands in the foreground with a higher order. The pointing hand does.</summary>
    public const int Order = 50;

    private const float Frame = 14, CornerRadius = 36;

    public static MediaPlayerController Add(Node entry, string code)
    {
        var screen = AddScreen();
        entry.Add<VideoSkipController>();
        var pool = AddPool<MediaPlayerPool>(code);
        return pool.Node.Add<MediaPlayerController>(own => (own.displayCanvas, own.displayUGUI, own.mediaPlayerPool) = (screen.Canvas!, screen, pool));
    }

    /// <summary>A screen whose canvas waits, switched off. It fills the window unless it has a frame in the scene.</summary>
    public static VideoImage AddScreen(Rect? frame = null)
    {
        var canvas = UiNodes.Canvas("Video", order: Order);
        canvas.SortingLayer = SortingLayers.Foreground;
        var ground = canvas.Panel(frame is null ? Color.Black : Color.White, frame is null ? 0 : CornerRadius);
        var screen = new Node("Screen", ground.Node).Add<VideoImage>();
        if (frame is { } place)
        {
            ground.Place(new(0.5f), place.Center, place.Size + new Vector2(2 * Frame));
            screen.Fill(Frame, Frame, Frame, Frame);
        }
        else
        {
            ground.Fill();
            screen.Fill();
        }
        canvas.Node.IsSwitchedOn = false;
        return screen;
    }

    /// <summary>The players of the lecture's videos.</summary>
    public static T AddPool<T>(string code) where T : MediaPlayerPool, new()
    {
        var players = new Node("VideoPlayers");
        var player = new Node("VideoPlayer", players, active: false).Add<VideoPlayer>();
        return players.Add<T>(pool => (pool.resourceCode, pool.mediaPlayerPrefab) = (code, player));
    }
}

using Tovana.Common.Script.BaseFramework.Etc;
using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.Common.Fennik;

/// <summary>What the stages of a mission share: its films, the screens that show them, and the cover between two scenes.</summary>
public class FennikExpShareData : ExpStageProgressShareData, IImageSaveWorkerShareData
{
    private const float CoverSeconds = 1.4f;

    /// <summary>The three screens. Those that the scene doesn't give fill the window.</summary>
    public List<ExpVideoPlayer> videoPlayer = [];

    /// <summary>All films, in the order in which they are wanted.</summary>
    public List<FennikVideoSettingData> videoFileLists_1 = [];

    public ExpVideoPool videoPool = null!;
    public CanvasFader fader = null!;

    /// <summary>Shows the child in a video call, where there is a camera.</summary>
    public CameraUI? camUI;

    /// <summary>Keeps the photo that the child takes in a mission, if any.</summary>
    public ImageSaveWorker ImageSaveWorker { get; set; } = new();

    /// <summary>What a film of a mission is called: as the method that writes it.</summary>
    internal static string NameOf(string mission, Func<Storyboard> film) => $"{mission}_{film.Method.Name}";

    /// <summary>Shows a film. While it plays the next one is made ready.</summary>
    internal async Task PlayVideo(int screen, string film, bool isLoop, bool isPlayBgm, CancellationToken token, IEnumerable<VideoPlayingEventGrop> events)
    {
        var list = videoFileLists_1;
        var index = list.FindIndex(one => one.videoName == film);
        if (index < 0)
            throw new ArgumentException($"The scene doesn't list the film {film}.", nameof(film));
        HandGuide?.Stop();
        MindSet?.Reset();
        if (!isPlayBgm)
            SoundManager.Instance.StopBGM();
        // Whoever skips goes on with the story, and that is told on the first screen.
        var showing = ScreenOf(screen).Show(screen == 0 ? list[index] : list[index] with { isSkip = false }, isLoop, token, events);
        if (index + 1 < list.Count)
            videoPool.LoadPoolVideoFile(list[index + 1].videoName);
        videoPool.CheckUnLoadPoolVideoFile([.. videoPlayer.Select(static player => player.FileName), .. list.Skip(index).Take(2).Select(static film => film.videoName)]);
        await showing;
    }

    /// <summary>A screen that fills the window, unless the scene has given another one.</summary>
    internal ExpVideoPlayer ScreenOf(int index)
    {
        while (videoPlayer.Count <= index)
            videoPlayer.Add(ExpVideoPlayer.Add(videoPool));
        return videoPlayer[index];
    }

    /// <summary>Whether a film hides the stage.</summary>
    internal bool IsHidden => videoPlayer is [{ UGUIPlayer.Canvas.Node.IsSwitchedOn: true }, ..];

    /// <summary>Hides a screen.</summary>
    public void EndVideo(int screen) => videoPlayer[screen].VideoPlayerActive(false);

    /// <summary>Hides all screens and gives the films back.</summary>
    public void UnLoadVideoPool()
    {
        foreach (var screen in videoPlayer)
            if (screen.Alive())
                screen.VideoPlayerActive(false);
    }

    /// <summary>Opens or closes the frame in which the child sees itself.</summary>
    public void ActiveCam(bool isActive)
    {
        if (isActive)
            camUI?.OpenVideoFrontCam();
        else
            camUI?.CloseVideoCam();
    }

    internal Tween ChangeScene(Action change) => fader.FadeInOut(CoverSeconds, change);
}

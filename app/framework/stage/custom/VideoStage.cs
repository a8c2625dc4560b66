using Tovana.Common.Script.BaseFramework.Video;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom.Stage;

/// <summary>Shows one video, and is over when that ends or the child skips it.</summary>
public class VideoStage : CustomShareDataStage<IVideoShareData>, ISkippableStage, IVideoPlayStateObservable, IVideoFileNameCollectable
{
    /// <summary>The longest wait for the first picture, in seconds.</summary>
    private const float LongestLoad = 10;
    private const int FramesAfterError = 10;

    public VideoInfo videoInfo;

    /// <summary>Whether the screen goes with the stage.</summary>
    public bool inactiveDisplayCanvasOnDisable = true;

    public bool canSkip = true;

    protected MediaPlayerController? mediaPlayerController;
    protected MediaPlayerData? mediaPlayerData;
    private readonly ObservableValue<EVideoPlayState> _videoPlayStateProperty = new(EVideoPlayState.None);
    private bool _isOn;
    private bool _calledVideoStartedEvent;

    /// <summary>Told when the video doesn't start. Without anybody who takes care of it the stage ends by itself.</summary>
    public event Action<MediaPlayerData>? OnVideoPlayFail;

    public virtual bool CanSkip => canSkip;

    public virtual ReadOnlyReactiveProperty<EVideoPlayState> PlayState => _videoPlayStateProperty;

    public virtual string[]? GetVideoFileNames() => string.IsNullOrEmpty(videoInfo.fileName) ? null : [videoInfo.fileName];

    public virtual void Skip()
    {
        if (!CanSkip || IsCompleted)
            return;
        mediaPlayerController?.StopVideo();
        CompleteStage();
    }

    public override async Task Load(string resourceCode, Action<float>? onProgressChange = null)
    {
        LoadState = ResourceLoadState.Loading;
        mediaPlayerController = customShareData.MediaPlayerController;
        mediaPlayerData = mediaPlayerController.MediaPlayerPool.OpenMediaPlayer(videoInfo.fileName);
        mediaPlayerData.OnEvent += Hear;
        if (mediaPlayerData.IsMediaOpened)
            await WaitForFirstFrame(mediaPlayerData);
        else
            Game.Log.Error("The video couldn't be opened.");
        // It may have been unloaded meanwhile.
        if (IsAlive && LoadState == ResourceLoadState.Loading)
            await base.Load(resourceCode, onProgressChange);
    }

    public override void Unload()
    {
        if (LoadState == ResourceLoadState.Unloaded)
            return;
        if (mediaPlayerData is not null)
            mediaPlayerData.OnEvent -= Hear;
        if (mediaPlayerController.Alive())
            mediaPlayerController.MediaPlayerPool.CloseMediaPlayer(videoInfo.fileName);
        (mediaPlayerController, mediaPlayerData, _isOn) = (null, null, false);
        base.Unload();
    }

    /// <summary>Its first picture is there before it plays, since a cover opens meanwhile.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        // The film before may still be on the screen.
        if (mediaPlayerController is not { DisplayCanvas.Node.IsSwitchedOn: false } screen || !MediaPlayerController.CanPlayMediaPlayerData(mediaPlayerData))
            return;
        screen.PrepareVideoScreen(videoInfo.fileName);
        screen.DisplayCanvas.Node.IsSwitchedOn = true;
    }

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        // It may be shown again.
        (_isOn, _calledVideoStartedEvent, _videoPlayStateProperty.Value) = (true, false, EVideoPlayState.None);
        mediaPlayerController!.DisplayCanvas.Node.IsSwitchedOn = true;
        // The stage before may have shown the same video.
        if (mediaPlayerData!.MediaPlayer.Time > 0)
            mediaPlayerData.MediaPlayer.Rewind();
        GameMainManager.Instance.IsPause.Skip(1).Subscribe(OnPause).AddTo(this);
        if (Play())
            return;
        LogState("[Start Video Stage]", mediaPlayerData);
        if (OnVideoPlayFail is { } handlers)
            handlers(mediaPlayerData);
        else
            GoOnWithout().Forget();
    }

    public override void Dispose()
    {
        _videoPlayStateProperty.Dispose();
        base.Dispose();
    }

    protected virtual void OnEventCalled(MediaPlayerData.EventType eventType)
    {
        switch (eventType)
        {
            case MediaPlayerData.EventType.Started when !_calledVideoStartedEvent:
                _calledVideoStartedEvent = true;
                _videoPlayStateProperty.Value = EVideoPlayState.Playing;
                OnVideoFirstStarted();
                break;
            case MediaPlayerData.EventType.Error:
                mediaPlayerData?.LogError();
                break;
            case MediaPlayerData.EventType.FinishedPlaying:
                _videoPlayStateProperty.Value = EVideoPlayState.None;
                OnVideoFinishedPlaying();
                break;
        }
    }

    protected virtual void OnVideoFirstStarted() { }

    protected virtual void OnVideoFinishedPlaying() => CompleteStage();

    protected override void OnDisable()
    {
        if (inactiveDisplayCanvasOnDisable && mediaPlayerController.Alive())
            mediaPlayerController.DisplayCanvas.Node.IsSwitchedOn = false;
    }

    private bool Play() => mediaPlayerController!.PlayVideo(videoInfo.fileName, videoInfo.loop, videoInfo.volume);

    /// <summary>Another stage may play the same video meanwhile: its start and end are none of this one's.</summary>
    private void Hear(MediaPlayerData.EventType eventType)
    {
        if (eventType == MediaPlayerData.EventType.Error || (_isOn && !IsCompleted))
            OnEventCalled(eventType);
    }

    private void OnPause(bool isPause)
    {
        if (!_isOn || IsCompleted || !mediaPlayerController.Alive())
            return;
        if (isPause)
            mediaPlayerController.StopVideo();
        else if (!GameMainManager.Instance.IsCloseButtonClick)
            Play();
    }

    private async Task WaitForFirstFrame(MediaPlayerData data)
    {
        var end = Game.Clock.RealTime + LongestLoad;
        var clock = Game.Clock;
        await Wait.Until(
            () => HasError(data) || MediaPlayerController.CanPlayMediaPlayerData(data) || clock.RealTime >= end, Lifetime.Token);
        LogState("[Video Load]", data);
        if (HasError(data))
            await Wait.Frames(FramesAfterError, Lifetime.Token);
    }

    /// <summary>A video that can't play must not hold the child up.</summary>
    private async Task GoOnWithout()
    {
        await Wait.NextFrame(Lifetime.Token);
        if (!IsCompleted)
            CompleteStage();
    }

    private static bool HasError(MediaPlayerData data) => data.CalledEvent.HasFlag(MediaPlayerData.EventType.Error);

    private static void LogState(string where, MediaPlayerData data)
    {
        Game.Current.Log.Info(where);
        Game.Current.Log.Info($"VideoStage HasErrorFlag : {HasError(data)}");
        Game.Current.Log.Info($"VideoStage CanPlayMediaPlayerData : {MediaPlayerController.CanPlayMediaPlayerData(data)}");
    }

    /// <summary>Which video, and how it plays.</summary>
    public record struct VideoInfo(string fileName, float volume = 1, bool loop = false);
}

using Tovana.Common.Script.BaseFramework.Video;

namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>What all stages share in a lecture with videos. The lecture's scene sets up the screen by itself.</summary>
public class VideoShareData : ShareData, IVideoShareData
{
    public MediaPlayerController mediaPlayerController = null!;

    public MediaPlayerController MediaPlayerController => mediaPlayerController;
}

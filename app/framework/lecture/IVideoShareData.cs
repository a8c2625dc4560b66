using Tovana.Common.Script.BaseFramework.Video;

namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>What stages share in a lecture with videos.</summary>
public interface IVideoShareData
{
    MediaPlayerController MediaPlayerController { get; }
}

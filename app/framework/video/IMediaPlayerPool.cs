namespace Tovana.Common.Script.BaseFramework.Video;

/// <summary>Opens and keeps video players by the names of their videos.</summary>
public interface IMediaPlayerPool
{
    MediaPlayerData OpenMediaPlayer(string fileName);
    MediaPlayerData? GetOpenedMediaPlayer(string fileName);
    void CloseMediaPlayer(string fileName);
}

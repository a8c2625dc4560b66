/*
 * Turns the player's events and failures into bits that OnTold finds by name and collects with OR;
 * a renamed member would parse to None and go unheard.
 */
namespace Tovana.Common.Script.BaseFramework.Video;

/// <content>What players tell, as flags that can be collected.</content>
public sealed partial class MediaPlayerData
{
    [Flags]
    public enum EventType
    {
        None = 0,
        MetaDataReady = 1,
        ReadyToPlay = 2,
        Started = 4,
        FirstFrameReady = 8,
        FinishedPlaying = 16,
        Closing = 32,
        Error = 64,
        SubtitleChange = 128,
        /// <summary>
        /// Shares its bit with SubtitleChange, so the two can't be told apart.
        /// </summary>
        TextCueChanged = 128,
        Stalled = 256,
        Unstalled = 512,
        ResolutionChanged = 1024,
        StartedSeeking = 2048,
        FinishedSeeking = 4096,
        StartedBuffering = 8192,
        FinishedBuffering = 16384,
        PropertiesChanged = 32768,
        PlaylistItemChanged = 65536,
        PlaylistFinished = 131072,
        TextTracksChanged = 262144,
    }

    [Flags]
    public enum ErrorCode
    {
        /// <summary>
        /// LogError skips this, as HasFlag is true of zero for any value.
        /// </summary>
        None = 0,
        LoadFailed = 1,
        DecodeFailed = 2,
    }
}

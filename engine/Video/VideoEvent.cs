namespace Tovana.Engine;

/// <summary>What a video player tells.</summary>
public enum VideoEvent
{
    /// <summary>Its length and size are known.</summary>
    MetaDataReady,
    /// <summary>It can play.</summary>
    ReadyToPlay,
    /// <summary>Its first picture is there, though it doesn't play yet.</summary>
    FirstFrameReady,
    /// <summary>It plays, or goes on.</summary>
    Started,
    /// <summary>It has come to its end.</summary>
    FinishedPlaying,
    StartedSeeking,
    FinishedSeeking,
    /// <summary>It can't be played.</summary>
    Error,
}

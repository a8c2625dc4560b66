namespace Tovana.Engine;

/// <summary>Why a video can't be played.</summary>
public enum VideoError
{
    None,
    /// <summary>There is no such video.</summary>
    LoadFailed,
    /// <summary>It is there, but gives no picture.</summary>
    DecodeFailed,
}

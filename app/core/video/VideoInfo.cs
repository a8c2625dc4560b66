namespace Tovana.Common.Script.Common.Model;

/// <summary>A video in a list, on this computer or on the server.</summary>
public sealed class VideoInfo
{
    /// <summary>The file's name without folder and ending.</summary>
    public string? FileName { get; set; }

    /// <summary>The MD5 digest of the file in capital letters; empty until somebody needs it.</summary>
    public string? Hash { get; set; }

    /// <summary>The length in bytes.</summary>
    public string? FileSize { get; set; }

    /// <summary>The full path on this computer.</summary>
    public string? FullName { get; set; }

    /// <summary>The quality that the file was made for.</summary>
    public string? SpecName { get; set; }
}

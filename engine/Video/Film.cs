namespace Tovana.Engine;

/// <summary>
/// A video without a video file: scene code that builds a small world, which then runs for a fixed time. It is registered as an
/// asset under the name of the video.
/// </summary>
/// <param name="Name">The name of the video file that it stands for, without folder and ending.</param>
/// <param name="Length">The exact length in seconds.</param>
/// <param name="Build">Builds the first picture, and plans all that happens later on the world's own clock.</param>
public sealed record Film(string Name, double Length, Action Build)
{
    /// <summary>All that is heard, from the first picture on.</summary>
    public SoundClip? Sound { get; init; }

    /// <summary>Moments with a name, for whoever does something while it plays, and their seconds.</summary>
    public IReadOnlyDictionary<string, double> Cues { get; init; } = new Dictionary<string, double>();
}

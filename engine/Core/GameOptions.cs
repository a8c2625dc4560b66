namespace Tovana.Engine;

/// <summary>How a game is run: the same options and the same input always give the same pictures.</summary>
public sealed record GameOptions
{
    /// <summary>The seed of all random numbers.</summary>
    public int Seed { get; init; } = 1;

    /// <summary>The date and time at which the run begins.</summary>
    public DateTime StartTime { get; init; } = new(2026, 1, 5, 10, 0, 0, DateTimeKind.Local);

    /// <summary>
    /// Whether time is simulated: sounds, videos and background work then keep to the frames,
    /// and a lecture runs as fast as the processor can.
    /// </summary>
    public bool Simulated { get; init; } = true;

    /// <summary>How many frames make a simulated second. An old computer manages 30 pictures, and plays the same.</summary>
    public int FramesPerSecond { get; init; } = 60;

    /// <summary>What reads and writes there.</summary>
    public Disk Disk { get; init; } = new();

    /// <summary>The folder that keeps what the app saves.</summary>
    public string DataFolder { get; init; } = Path.Combine(Path.GetTempPath(), "tovana", Guid.NewGuid().ToString("N"));

    /// <summary>The folder for pictures that the family takes out of the app; within the data folder unless it is set.</summary>
    public string? PictureFolder { get; init; }

    /// <summary>The folder with the files that come with the app.</summary>
    public string ContentFolder { get; init; } = Installed.Folder;
}

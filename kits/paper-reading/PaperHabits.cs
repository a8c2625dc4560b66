using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.PaperReading;

/// <summary>What holds for a whole lecture: how the child likes to answer, what it was told already, and whether the camera may see.</summary>
internal sealed class PaperHabits : Component
{
    private readonly HashSet<string> _told = [];

    /// <summary>Whether it would rather write with its finger, though there is a camera.</summary>
    public bool Writes { get; set; }

    public CameraPermissionChecker Permission { get; } = new();

    /// <summary>Whether the child hears this line for the first time. It does now.</summary>
    public bool IsFirst(string line) => _told.Add(line);

    /// <summary>Says a line the first time, and ends with it.</summary>
    public async Task TellOnce(string line, CancellationToken token)
    {
        if (IsFirst(line))
            await SoundLoader.Say(line, token);
    }
}

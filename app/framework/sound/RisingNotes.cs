namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>A scale that rises with what the child pulls or cuts. Whoever lets go of it hears it anew.</summary>
/// <param name="keys">The keys of its notes, from the lowest.</param>
public sealed class RisingNotes(params IReadOnlyList<string> keys)
{
    /// <summary>The notes of a scale in C, which all lectures share. Who lets them sound names them among its sounds.</summary>
    public static IReadOnlyList<string> Scale { get; } =
    [
        "ls402_05_slideup02C", "ls402_05_slideup02D", "ls402_05_slideup02E", "ls402_05_slideup02F",
        "ls402_05_slideup02G", "ls402_05_slideup02A", "ls402_05_slideup02B", "ls402_05_slideup02CO",
    ];

    private int _played;

    /// <summary>Plays the highest note that is reached, once.</summary>
    /// <param name="progress">From 0 to 1.</param>
    public void Play(float progress)
    {
        var reached = Math.Min(keys.Count, (int)(progress * (keys.Count + 0.4f)));
        if (reached <= _played)
            return;
        _played = reached;
        SoundLoader.PlayFromKey(keys[reached - 1]);
    }

    public void Reset() => _played = 0;
}

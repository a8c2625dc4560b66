namespace Tovana.Modules.Assets.Trace;

/// <summary>Eight notes that rise with a line, from its first piece to its last. Who lets them sound names them among its sounds.</summary>
public static class LineNotes
{
    public static string[] Up { get; } = [.. new[] { "C", "D", "E", "F", "G", "A", "B", "CO" }.Select(static note => $"ls402_05_slideup02{note}")];

    /// <summary>The same on a marimba.</summary>
    public static string[] Marimba { get; } = [.. Enumerable.Range(1, 8).Select(static note => $"e0263_09_marimba_{note}")];

    /// <summary>Lets notes sound one after the other as the line is drawn.</summary>
    public static void Sing(this TraceInput line, IReadOnlyList<string> notes)
    {
        foreach (var (i, note) in notes.Index())
            line.OnReach((i + 0.5f) / notes.Count, () => SoundLoader.PlaySfxFromKey(note));
    }
}

namespace Tovana.Modules.Assets.Trace;

/// <summary>Eight notes that rise with a line, from its first piece to its last. Who lets them sound names them among its sounds.</summary>
public static class LineNotes
{
    public static string[] Up { get; } = [.. new[] { "C", "D", "E", "F", "G", "A", "B", "CO" }.Select(static note => $"ls402_05_slideup02{note}")];
}

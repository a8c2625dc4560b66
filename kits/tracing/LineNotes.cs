namespace Tovana.Modules.Assets.Trace;

/// <summary>Notes that sound along a line.</summary>
public static class LineNotes
{
    /// <summary>Lets notes sound one after the other as the line is drawn.</summary>
    public static void Sing(this TraceInput line, IReadOnlyList<string> notes)
    {
        foreach (var (i, note) in notes.Index())
            line.OnReach((i + 0.5f) / notes.Count, () => SoundLoader.PlaySfxFromKey(note));
    }
}

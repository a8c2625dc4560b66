namespace Tovana.Modules.Assets.Trace;

/// <summary>Notes that sound along a line.</summary>
public static class LineNotes
{
    /// <summary>Lets notes sound one after the other as the line is drawn, and never two at once, however fast that is.</summary>
    public static void Sing(this TraceInput line, IReadOnlyList<string> notes)
    {
        var next = 0;
        line.OnProgress += progress =>
        {
            if (next < notes.Count && progress >= (float)next / notes.Count)
                SoundLoader.PlaySfxFromKey(notes[next++]);
        };
    }
}

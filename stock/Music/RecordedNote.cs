using System.Globalization;

namespace Tovana.Stock;

/// <summary>
/// Where a note lies in the recording of its instrument, or a stroke in that of a drum, which has no pitch. What can be held
/// has a loop, counted from its start; what has a release fades when its time is over, all else rings to its end.
/// </summary>
internal sealed record RecordedNote(float Pitch, int Start, int Length, int LoopStart, int LoopEnd, float Release, float Gain)
{
    private static readonly Lazy<ILookup<string, RecordedNote>> s_all = new(static () => File.ReadLines(Path.Combine(Instrument.Folder, "instruments.tsv"))
        .Skip(1)
        .Select(static line => line.Split('\t'))
        .ToLookup(static cells => cells[0], static cells => new RecordedNote(
            Number(cells[1]), (int)Number(cells[2]), (int)Number(cells[3]), (int)Number(cells[4]), (int)Number(cells[5]), Number(cells[6]), Number(cells[7]))));

    /// <summary>All notes of the instrument with this name.</summary>
    public static RecordedNote[] Of(string instrument) => [.. s_all.Value[instrument]];

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}

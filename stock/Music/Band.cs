namespace Tovana.Stock;

/// <summary>
/// Writes a piece down, section by section. Each bar of a melody or a pattern is shared evenly by what stands in it:
/// in melodies "_" holds the note and "." is a rest, in patterns a digit is a note of the chord, "x" the whole chord.
/// </summary>
internal sealed class Band(int beatsPerBar)
{
    private const int LowestStroke = 60, Strokes = 5;

    private readonly List<Note> _notes = [];
    private Chord[][] _chords = [];
    private int _start;

    public IReadOnlyList<Note> Notes => _notes;

    /// <summary>The bars written so far.</summary>
    public int Bars => _start + _chords.Length;

    /// <summary>Begins the next section with its chords, one a bar, or several with commas between them.</summary>
    public void Section(string chords)
    {
        _start = Bars;
        _chords = [.. Words(chords).Select(static bar => bar.Split(',').Select(static name => new Chord(name)).ToArray())];
    }

    public void Melody(Instrument instrument, string bars, float volume = 1, float pan = 0, int transpose = 0)
    {
        var split = bars.Split('|');
        if (split.Length != _chords.Length)
            throw new FormatException($"A melody of {split.Length} bars over {_chords.Length} bars of chords: {bars}");
        var (before, isHeld) = (72, false);
        for (var bar = 0; bar < split.Length; bar++)
        {
            var words = Words(split[bar]);
            for (var i = 0; i < words.Length; i++)
            {
                if (words[i] == "_" && isHeld)
                    _notes[^1] = _notes[^1] with { Length = _notes[^1].Length + (beatsPerBar / (float)words.Length) };
                isHeld = words[i] != "." && (words[i] != "_" || isHeld);
                if (words[i] is "_" or ".")
                    continue;
                before = Pitch.Parse(words[i], before);
                Add(instrument, before + transpose, bar, i, words.Length, 1, volume, pan);
            }
        }
    }

    /// <summary>Plays the chords after a pattern, from this note upwards; several bars of it take turns.</summary>
    public void Chords(Instrument instrument, string pattern, int lowest = 55, float volume = 0.5f, float pan = 0) =>
        Pattern(pattern, (bar, step, steps, length, sign) =>
        {
            var notes = ChordAt(bar, step, steps).From(lowest);
            if (sign != 'x')
                Add(instrument, notes[(sign - '1') % notes.Length] + (12 * ((sign - '1') / notes.Length)), bar, step, steps, length, volume, pan);
            else
                for (var i = 0; i < notes.Length; i++)
                    Add(instrument, notes[i], bar, step + (i * 0.02f * steps / beatsPerBar), steps, length, volume, pan);
        });

    /// <summary>Plays the chords' lowest notes after a pattern: 1, 3, 5 and the octave, 8.</summary>
    public void Bass(Instrument instrument, string pattern, float volume = 0.7f, int lowest = 36) =>
        Pattern(pattern, (bar, step, steps, length, sign) =>
            Add(instrument, ChordAt(bar, step, steps).Bass(sign - '0', lowest), bar, step, steps, length, volume, 0));

    /// <summary>Beats a drum after a pattern; "o" is a soft beat.</summary>
    public void Beat(Instrument drum, string pattern, float volume = 0.3f, float pan = 0) =>
        Pattern(pattern, (bar, step, steps, _, sign) => Add(drum, LowestStroke + (_notes.Count % Strokes), bar, step, steps, 1, sign == 'o' ? volume * 0.5f : volume, pan));

    private void Pattern(string pattern, Action<int, int, int, int, char> play)
    {
        var bars = pattern.Split('|');
        for (var bar = 0; bar < _chords.Length; bar++)
        {
            var signs = bars[bar % bars.Length].Replace(" ", "");
            for (var i = 0; i < signs.Length; i++)
                if (signs[i] is not ('.' or '_'))
                    play(bar, i, signs.Length, 1 + signs[(i + 1)..].TakeWhile(static sign => sign == '_').Count(), signs[i]);
        }
    }

    private Chord ChordAt(int bar, int step, int steps) => _chords[bar][step * _chords[bar].Length / steps];

    private void Add(Instrument instrument, int pitch, int bar, float step, int steps, int length, float volume, float pan)
    {
        var unit = beatsPerBar / (float)steps;
        _notes.Add(new Note(instrument, pitch, ((_start + bar) * beatsPerBar) + (step * unit), length * unit, volume, pan));
    }

    private static string[] Words(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
}

namespace Tovana.Stock;

/// <summary>A piece of music that begins anew at its end, without a seam.</summary>
internal sealed class Song
{
    /// <summary>That of the instruments' recordings: more of it would only take more time and room.</summary>
    public const int Rate = 32000;

    /// <summary>Notes between the beats are lighter.</summary>
    private const float OffBeat = 0.82f;

    /// <summary>Music stays below voices and effects.</summary>
    private const float Loud = -24;

    private const int BarsOfVerse = 8;

    private readonly float _secondsPerBeat;
    private readonly float _swing;
    private readonly float _echo;

    /// <summary>
    /// The tempo counts beats a minute. With a swing above 0.5 the second half of each beat comes later and lighter.
    /// </summary>
    public Song(string name, int tempo, int beatsPerBar, Action<Band> write, float swing = 0.5f, float echo = 0.12f)
    {
        var band = new Band(beatsPerBar);
        write(band);
        (Name, Notes, _secondsPerBeat, _swing, _echo) = (name, band.Notes, 60f / tempo, swing, echo);
        Frames = Samples.Frames(band.Bars * beatsPerBar * _secondsPerBeat, Rate);
        Verses = band.Bars % BarsOfVerse == 0 ? band.Bars / BarsOfVerse : 1;
    }

    public string Name { get; }
    public IReadOnlyList<Note> Notes { get; }
    public int Frames { get; }

    /// <summary>So many verses, each of which can be the first. What everybody sings along has an upbeat, and so only one beginning.</summary>
    public int Verses { get; }

    /// <summary>The whole piece in stereo.</summary>
    public PackedSound Make()
    {
        var sounds = new float[Notes.Count][];
        Parallel.ForEach(Notes.Select(static note => note.Instrument).Distinct(), instrument => Play(instrument, sounds));
        var recording = new LoopRecording(Frames, Rate);
        var hand = new Hiss(1);
        for (var i = 0; i < sounds.Length; i++)
        {
            // No hand plays like a machine: a few thousandths early or late, a little softer or louder.
            var (note, accent) = (Notes[i], Notes[i].Start % 1 == 0 ? 1 : OffBeat);
            recording.Add(Seconds(note.Start) + (hand.Next() * 0.004f), sounds[i], note.Volume * accent * (1 + (hand.Next() * 0.1f)), note.Pan);
        }
        return recording.Make(_echo, Loud);
    }

    /// <summary>Plays all notes of an instrument, those that sound alike only once. Its recording is read for that and given back afterwards.</summary>
    private void Play(Instrument instrument, float[][] sounds)
    {
        const int Pitches = 128;
        var player = instrument.Player;
        var played = new Dictionary<int, float[]>();
        for (var i = 0; i < sounds.Length; i++)
        {
            if (Notes[i].Instrument != instrument)
                continue;
            // What rings to its end has only one length.
            var (pitch, eighths) = (Notes[i].Pitch, instrument.Holds ? (int)MathF.Round(Notes[i].Length * 8) : 0);
            if (!played.TryGetValue((eighths * Pitches) + pitch, out var sound))
                played[(eighths * Pitches) + pitch] = sound = player.Play(Pitch.Frequency(pitch), eighths / 8f * _secondsPerBeat, Rate);
            sounds[i] = sound;
        }
    }

    private float Seconds(float beat)
    {
        var part = beat % 1;
        var swung = part < 0.5f ? part * 2 * _swing : _swing + (((part * 2) - 1) * (1 - _swing));
        return ((int)beat + swung) * _secondsPerBeat;
    }
}

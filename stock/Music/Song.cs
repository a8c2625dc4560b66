namespace Tovana.Stock;

/// <summary>A piece of music that begins anew at its end, without a seam.</summary>
internal sealed class Song
{
    /// <summary>Notes between the beats are lighter.</summary>
    private const float OffBeat = 0.82f;

    /// <summary>Music stays below voices and effects.</summary>
    private const float Loud = -24;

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
        Frames = Samples.Frames(band.Bars * beatsPerBar * _secondsPerBeat);
    }

    public string Name { get; }
    public IReadOnlyList<Note> Notes { get; }
    public int Frames { get; }

    /// <summary>The whole piece as samples in stereo.</summary>
    public float[] Make()
    {
        var samples = Play().ToSamples();
        return Loudness.Bring(samples, Loudness.Overall(samples, 2), Loud);
    }

    private Track Play()
    {
        var track = new Track(Frames, isLoop: true);
        var hand = new Hiss(1);
        var played = new Dictionary<(Instrument, int, int), float[]>();
        foreach (var note in Notes)
        {
            var length = (int)MathF.Round(note.Length * 8);
            if (!played.TryGetValue((note.Instrument, note.Pitch, length), out var sound))
                played[(note.Instrument, note.Pitch, length)] = sound = note.Instrument(Pitch.Frequency(note.Pitch), length / 8f * _secondsPerBeat);
            // No hand plays like a machine: a few thousandths early or late, a little softer or louder.
            var accent = note.Start % 1 == 0 ? 1 : OffBeat;
            track.Add(Seconds(note.Start) + (hand.Next() * 0.004f), sound, note.Volume * accent * (1 + (hand.Next() * 0.1f)), note.Pan);
        }
        return track.Echo(_echo);
    }

    private float Seconds(float beat)
    {
        var part = beat % 1;
        var swung = part < 0.5f ? part * 2 * _swing : _swing + (((part * 2) - 1) * (1 - _swing));
        return ((int)beat + swung) * _secondsPerBeat;
    }
}

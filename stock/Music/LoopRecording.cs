namespace Tovana.Stock;

/// <summary>
/// Records the notes of a piece that begins anew at its end: what still sounds there goes on at the start. Only a few seconds at a time lie
/// in memory as they are mixed; the rest is packed already.
/// </summary>
internal sealed class LoopRecording(int frames, int rate)
{
    private const int Channels = Track.Channels;
    private const float PieceSeconds = 2, EchoSeconds = 1.2f;

    /// <summary>The mix may become so much louder than what is heard in the end.</summary>
    private const float Headroom = 8;

    private readonly List<(int Start, float[] Sound, float Left, float Right)> _notes = [];

    public void Add(float at, float[] sound, float volume, float pan)
    {
        var start = (int)MathF.Round(at * rate) % frames;
        var (left, right) = Track.Sides(volume, pan);
        _notes.Add((start < 0 ? start + frames : start, sound, left, right));
    }

    /// <summary>The whole piece in a room with this much echo, and as loud as this.</summary>
    public PackedSound Make(float echo, float loud)
    {
        var (packed, piece) = (new short[frames * Channels], new float[(int)(PieceSeconds * rate) * Channels]);
        var (room, meter) = (new Room(EchoSeconds, rate), new LoudnessMeter(Channels, rate));
        var tail = (int)(EchoSeconds * rate);
        room.Hear(Mix(piece.AsSpan(0, tail * Channels), frames - tail));
        for (var place = 0; place < packed.Length; place += piece.Length)
        {
            var part = Mix(piece.AsSpan(0, Math.Min(piece.Length, packed.Length - place)), place / Channels);
            room.AddTo(part, echo);
            meter.Hear(part);
            PackedSound.Pack(part, packed.AsSpan(place), 1 / Headroom);
        }
        return new(packed, Loudness.Volume(meter.Overall, loud, meter.Peak) * Headroom);
    }

    private Span<float> Mix(Span<float> piece, int from)
    {
        piece.Clear();
        foreach (var note in _notes)
        {
            Add(piece, note.Start - from, note);
            Add(piece, note.Start - frames - from, note);
        }
        return piece;
    }

    /// <summary>Adds what is heard of a note that begins at this moment of the piece, or before it.</summary>
    private static void Add(Span<float> piece, int start, (int Start, float[] Sound, float Left, float Right) note)
    {
        var (first, last) = (Math.Max(0, -start), Math.Min(note.Sound.Length, (piece.Length / Channels) - start));
        if (first < last)
            Samples.Add(piece[((start + first) * Channels)..((start + last) * Channels)], note.Sound.AsSpan(first, last - first), note.Left, note.Right);
    }
}

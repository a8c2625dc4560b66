namespace Tovana.Stock;

/// <summary>Sound in the making, in stereo. What runs over the end is cut, or in a loop comes round to its start.</summary>
internal sealed class Track(int frames, bool isLoop = false)
{
    public const int Rate = SoundClip.StandardRate;
    public const int Channels = 2;

    private const float ShortNote = 0.4f;

    /// <summary>Left and right, side by side.</summary>
    public float[] Samples { get; } = new float[frames * Channels];

    public int Frames => frames;

    /// <summary>How loud a sound is on each side; together they are as loud wherever it comes from.</summary>
    public static (float Left, float Right) Sides(float volume, float pan)
    {
        var angle = (pan + 1) * MathF.PI / 4;
        return (volume * MathF.Cos(angle) * MathF.Sqrt(2), volume * MathF.Sin(angle) * MathF.Sqrt(2));
    }

    /// <summary>Adds a sound at this second; pan goes from -1, left, to 1, right.</summary>
    public void Add(float at, float[] sound, float volume = 1, float pan = 0)
    {
        var start = (int)MathF.Round(at * Rate);
        var (left, right) = Sides(volume, pan);
        if (isLoop)
            start = ((start % frames) + frames) % frames;
        for (ReadOnlySpan<float> rest = sound; !rest.IsEmpty && start < frames; start = isLoop ? 0 : frames)
        {
            var count = Math.Min(rest.Length, frames - start);
            Stock.Samples.Add(Samples.AsSpan(start * Channels, count * Channels), rest[..count], left, right);
            rest = rest[count..];
        }
    }

    public void Note(float at, Instrument instrument, int pitch, float volume = 1, float pan = 0) =>
        Add(at, instrument.Play(Pitch.Frequency(pitch), ShortNote), volume, pan);

    /// <summary>Plays notes one after the other, such as "c5 e g"; with 0 seconds between them they are a chord.</summary>
    public void Notes(float at, Instrument instrument, string notes, float every, float volume = 1, int transpose = 0)
    {
        var before = 72;
        foreach (var name in notes.Split(' '))
        {
            before = Pitch.Parse(name, before);
            Note(at, instrument, before + transpose, volume);
            at += every;
        }
    }

    /// <summary>
    /// Adds a sound that goes on all the time; it is made for the seconds that it gets.
    /// In a loop its end overlaps its start.
    /// </summary>
    public void Sustain(Func<float, float[]> make, float volume = 1)
    {
        const float Overlap = 0.25f;
        var seconds = frames / (float)Rate;
        Add(0, isLoop ? Stock.Samples.Soften(make(seconds + Overlap), Overlap, Overlap) : Stock.Samples.Soften(make(seconds), 0.06f, Overlap), volume);
    }

    /// <summary>Puts all of it into a room; in a loop the echo of its end is heard at its start.</summary>
    public void Echo(float amount, float seconds = 1.2f)
    {
        var room = new Room(seconds);
        if (isLoop)
            room.Hear(Samples.AsSpan(Math.Max(0, frames - Stock.Samples.Frames(seconds)) * Channels));
        room.AddTo(Samples, amount);
    }
}

namespace Tovana.Stock;

/// <summary>Sound in the making, in stereo. What runs over the end is cut, or in a loop comes round to its start.</summary>
internal sealed class Track(int frames, bool isLoop = false)
{
    public const int Rate = SoundClip.StandardRate;

    private const float ShortNote = 0.4f;

    public float[] Left { get; } = new float[frames];
    public float[] Right { get; } = new float[frames];
    public int Frames => frames;

    /// <summary>Adds a sound at this second; pan goes from -1, left, to 1, right.</summary>
    public void Add(float at, float[] sound, float volume = 1, float pan = 0)
    {
        var start = (int)MathF.Round(at * Rate);
        // The two sides together are as loud wherever the sound comes from.
        var angle = (pan + 1) * MathF.PI / 4;
        Add(Left, start, sound, volume * MathF.Cos(angle) * MathF.Sqrt(2));
        Add(Right, start, sound, volume * MathF.Sin(angle) * MathF.Sqrt(2));
    }

    public void Note(float at, Instrument instrument, int pitch, float volume = 1, float pan = 0) =>
        Add(at, instrument(Pitch.Frequency(pitch), ShortNote), volume, pan);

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
        Add(0, isLoop ? Samples.Soften(make(seconds + Overlap), Overlap, Overlap) : Samples.Soften(make(seconds), 0.06f, Overlap), volume);
    }

    /// <summary>Puts all of it into a room.</summary>
    public Track Echo(float amount, float seconds = 1.2f)
    {
        new Room(seconds).AddTo(this, amount, isLoop);
        return this;
    }

    /// <summary>The samples side by side.</summary>
    public float[] ToSamples()
    {
        var samples = new float[frames * 2];
        for (var i = 0; i < frames; i++)
            (samples[i * 2], samples[(i * 2) + 1]) = (Left[i], Right[i]);
        return samples;
    }

    private void Add(float[] side, int start, ReadOnlySpan<float> sound, float volume)
    {
        if (isLoop)
            start = ((start % frames) + frames) % frames;
        while (!sound.IsEmpty && start < frames)
        {
            var count = Math.Min(sound.Length, frames - start);
            Samples.Add(side.AsSpan(start, count), sound[..count], volume);
            if (!isLoop)
                return;
            sound = sound[count..];
            start = 0;
        }
    }
}

namespace Tovana.Stock;

/// <summary>The sounds that everything else is put together from.</summary>
internal static class Make
{
    /// <summary>No sound begins or ends faster than this, so nothing clicks.</summary>
    public const float Edge = 0.002f;

    private const float VibratoRise = 0.4f * Track.Rate;

    /// <summary>A tone whose pitch (in Hz) and volume move along their curves. A vibrato comes slowly and sways the volume, too.</summary>
    public static float[] Tone(float seconds, float[] pitch, float[] volume, Wave? wave = null, float vibrato = 0, float vibratoRate = 5.5f)
    {
        wave ??= Wave.Soft;
        var sound = new float[Samples.Frames(seconds)];
        var phase = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            var part = i / (float)sound.Length;
            var sway = vibrato == 0 ? 0 : vibrato * Math.Min(1, i / VibratoRise) * MathF.Sin(MathF.Tau * vibratoRate * i / Track.Rate);
            sound[i] = wave.At(phase) * Envelope.At(volume, part) * (1 + (8 * sway));
            phase += Envelope.At(pitch, part) * (1 + sway) / Track.Rate;
            phase -= (int)phase;
        }
        return Samples.Soften(sound, Edge, Edge);
    }

    /// <summary>Noise around a frequency that moves along its curve; the width says how much beside it is heard.</summary>
    public static float[] Noise(float seconds, float[] pitch, float[] volume, float width = 1, uint seed = 1)
    {
        var sound = new float[Samples.Frames(seconds)];
        var (hiss, filter) = (new Hiss(seed), new Filter());
        for (var i = 0; i < sound.Length; i++)
        {
            var part = i / (float)sound.Length;
            if (i % 16 == 0)
                filter.Tune(Envelope.At(pitch, part), width);
            sound[i] = filter.Push(hiss.Next()) * width * Envelope.At(volume, part);
        }
        return Samples.Soften(sound, Edge, Edge);
    }

    /// <summary>Something struck: tones at these multiples of the pitch, each with its volume and the seconds in which it dies away.</summary>
    public static float[] Struck(float seconds, float pitch, params ReadOnlySpan<(float Multiple, float Volume, float Seconds)> tones)
    {
        var sound = new float[Samples.Frames(seconds)];
        foreach (var (multiple, volume, fade) in tones)
            if (pitch * multiple < Track.Rate * 0.4f)
                Samples.AddSine(sound, pitch * multiple, volume, fade);
        return Samples.Soften(sound, Edge / 2, seconds * 0.2f);
    }

    /// <summary>A voice without words: a throat's buzz, formed by a mouth that moves from vowel to vowel.</summary>
    public static float[] Voice(float seconds, float[] pitch, float[] volume, string vowels, float size = 1, float breath = 0.05f, float vibrato = 0.01f)
    {
        var buzz = Tone(seconds, pitch, [1], Wave.Cords, vibrato);
        var hiss = new Hiss(7);
        var sound = new float[buzz.Length];
        Span<Filter> mouth = stackalloc Filter[Vowel.Formants];
        for (var i = 0; i < sound.Length; i++)
        {
            var part = i / (float)sound.Length;
            if (i % 16 == 0)
                Vowel.Shape(mouth, vowels, part, size);
            var input = buzz[i] + (hiss.Next() * breath);
            for (var n = 0; n < mouth.Length; n++)
                sound[i] += mouth[n].Push(input) * Vowel.Volume(n);
            sound[i] *= Envelope.At(volume, part);
        }
        return Samples.Soften(sound, Edge * 2, Edge * 2);
    }
}

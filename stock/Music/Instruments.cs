namespace Tovana.Stock;

/// <summary>Plays one note of this frequency for about this many seconds.</summary>
internal delegate float[] Instrument(float pitch, float seconds);

/// <summary>The instruments of the music. What is struck or plucked rings as long as it likes.</summary>
internal static class Instruments
{
    public static float[] Marimba(float pitch, float seconds)
    {
        var ring = Ring(pitch);
        var note = Make.Struck(1.1f * ring, pitch, (1, 1, 1.3f * ring), (3.98f, 0.3f, 0.3f * ring), (9.7f, 0.12f, 0.1f * ring));
        return With(note, Make.Noise(0.03f, [1600, 700], Envelope.Hit, 1.2f), 0.6f);
    }

    public static float[] MusicBox(float pitch, float seconds)
    {
        var ring = Ring(pitch);
        return Make.Struck(1.9f * ring, pitch, (1, 0.8f, 2.4f * ring), (2.003f, 0.14f, 1.2f * ring), (3.01f, 0.14f, 0.9f * ring), (6.27f, 0.12f, 0.35f * ring));
    }

    public static float[] Celesta(float pitch, float seconds)
    {
        var ring = Ring(pitch);
        return Make.Struck(1.5f * ring, pitch, (1, 0.9f, 1.8f * ring), (1.002f, 0.2f, 2f * ring), (4.01f, 0.2f, 0.6f * ring), (8.2f, 0.06f, 0.15f * ring));
    }

    public static float[] Vibraphone(float pitch, float seconds)
    {
        var note = Make.Struck(2.6f, pitch, (1, 0.9f, 3.4f), (4, 0.16f, 1f), (10, 0.05f, 0.25f));
        for (var i = 0; i < note.Length; i++)
            note[i] *= 0.85f + (0.15f * MathF.Cos(MathF.Tau * 4.2f * i / Track.Rate));
        return note;
    }

    /// <summary>A piano with felt between hammer and string.</summary>
    public static float[] Piano(float pitch, float seconds)
    {
        var ring = 1.5f * Ring(pitch);
        var note = Make.Struck(
            Math.Min(seconds + 0.5f, 2.2f * ring), pitch,
            (1, 0.6f, 2.6f * ring), (1.0006f, 0.4f, 2.2f * ring), (2.001f, 0.4f, 1.7f * ring), (3.003f, 0.22f, 1.2f * ring),
            (4.007f, 0.14f, 0.9f * ring), (5.012f, 0.08f, 0.7f * ring), (6.02f, 0.05f, 0.5f * ring), (7.03f, 0.03f, 0.4f * ring));
        return With(note, Make.Noise(0.04f, [350, 200], Envelope.Hit, 1.2f), 0.35f);
    }

    public static float[] Ukulele(float pitch, float seconds) => Plucked(pitch, 0.7f, 0.18f, 1.2f);

    public static float[] Harp(float pitch, float seconds) => Plucked(pitch, 1.5f, 0.37f, 1.7f);

    /// <summary>Strings plucked and gone at once.</summary>
    public static float[] Pizzicato(float pitch, float seconds) => Plucked(pitch, 0.32f, 0.27f, 1.4f);

    public static float[] Bass(float pitch, float seconds) => Make.Struck(
        Math.Min(seconds + 0.1f, 1.2f), pitch, (1, 0.6f, 1.6f), (2, 0.55f, 1.1f), (3, 0.3f, 0.7f), (4, 0.18f, 0.5f), (5, 0.1f, 0.35f), (6, 0.06f, 0.25f));

    /// <summary>Strings or voices far away, coming slowly.</summary>
    public static float[] Pad(float pitch, float seconds)
    {
        const float Forever = 1000;
        var note = new float[Samples.Frames(seconds + 0.7f)];
        foreach (var (detune, phase) in new[] { (0.9975f, 0f), (1f, 2f), (1.003f, 4f) })
            for (var n = 1; n <= 8; n++)
                Samples.AddSine(note, pitch * n * detune, 0.33f / MathF.Pow(n, 1.6f), Forever, phase * n);
        return Samples.Soften(note, 0.5f, 0.8f);
    }

    public static float[] Flute(float pitch, float seconds)
    {
        var note = Make.Tone(seconds + 0.08f, [pitch], [0.85f, 1, 0.9f, 0.75f], Wave.Soft, 0.006f, 5);
        return Blown(note, pitch * 2, 0.12f, 0.05f);
    }

    /// <summary>Somebody in a good mood.</summary>
    public static float[] Whistle(float pitch, float seconds)
    {
        var note = Make.Tone(seconds + 0.06f, [pitch * 0.97f, pitch, pitch, pitch, pitch, pitch, pitch], [0.8f, 1, 0.9f, 0.7f], Wave.Air, 0.009f, 5.5f);
        return Blown(note, pitch * 1.5f, 0.2f, 0.035f);
    }

    public static float[] Clarinet(float pitch, float seconds) =>
        Samples.Soften(Make.Tone(seconds + 0.04f, [pitch], [0.9f, 1, 0.85f], Wave.Hollow, 0.002f, 4.5f), 0.03f, 0.06f);

    public static float[] Accordion(float pitch, float seconds)
    {
        var note = Make.Tone(seconds + 0.05f, [pitch * 0.998f], [0.9f, 1, 0.9f], Wave.Reed);
        return Samples.Soften(With(note, Make.Tone(seconds + 0.05f, [pitch * 1.002f], [0.9f, 1, 0.9f], Wave.Reed), 1), 0.04f, 0.07f);
    }

    /// <summary>High notes die away sooner.</summary>
    private static float Ring(float pitch) => Math.Clamp(MathF.Sqrt(300 / pitch), 0.45f, 1.6f);

    /// <summary>A string plucked at this part of its length; the higher the softness, the fewer overtones.</summary>
    private static float[] Plucked(float pitch, float ring, float place, float softness)
    {
        ring *= Ring(pitch);
        var tones = new (float, float, float)[14];
        for (var n = 1; n <= tones.Length; n++)
            tones[n - 1] = (n * (1 + (0.00008f * n * n)), MathF.Sin(MathF.PI * n * place) / MathF.Pow(n, softness), 2 * ring / (1 + (0.3f * (n - 1))));
        return With(Make.Struck(1.6f * ring, pitch, tones), Make.Noise(0.015f, [3200, 1600], Envelope.Hit, 1.2f), 0.25f);
    }

    /// <summary>Adds the breath that is heard most when the note begins.</summary>
    private static float[] Blown(float[] note, float pitch, float breath, float attack)
    {
        var seconds = note.Length / (float)Track.Rate;
        return Samples.Soften(With(note, Make.Noise(seconds, [pitch], [1, 0.3f, 0.25f, 0.2f], 0.7f), breath), attack, 0.09f);
    }

    private static float[] With(float[] sound, float[] other, float volume)
    {
        var length = Math.Min(sound.Length, other.Length);
        Samples.Add(sound.AsSpan(0, length), other.AsSpan(0, length), volume);
        return sound;
    }
}

using static Tovana.Stock.Instruments;
using static Tovana.Stock.Make;
using static Tovana.Stock.Signals;

namespace Tovana.Stock;

/// <summary>Instruments that somebody plays: with a step a single note, as in "drum_3", otherwise a few bars. All rows fit together.</summary>
internal static class Playing
{
    public static Effect[] All { get; } =
    [
        new("trumpet brass orchestra band woodwind violin flute joyflower", 1.2f, (track, step) =>
        {
            (float, float, float)[] notes = step > 0 ? [(0, Pitch.Frequency(Row(step) - Octave), 0.4f)] : [(0, 392, 0.12f), (0.16f, 523, 0.12f), (0.32f, 659, 0.12f), (0.48f, 784, 0.5f)];
            foreach (var (at, pitch, seconds) in notes)
                track.Add(at, Samples.Soften(Tone(seconds + 0.05f, [pitch * 0.97f, pitch, pitch, pitch], [0.8f, 1, 0.9f], Wave.Reed, 0.004f), 0.03f, 0.08f));
            track.Echo(0.14f);
        }, -4),

        new("drum rhythm beat drumloop percussion", 1, (track, step) =>
        {
            if (step > 0)
                Drum(track, Row(step));
            else
                Rhythm(track, Drums.Tom, Drums.Brush);
        }, -2),

        new("tambourine castanets", 1, (track, step) =>
        {
            if (step > 0)
            {
                Drum(track, Row(step) + Octave, 0.6f);
                track.Note(0, Drums.Shaker, 0, 0.8f);
                track.Note(0.02f, Drums.Triangle, 0, 0.12f);
            }
            else
            {
                Rhythm(track, Drums.Snap, Drums.Shaker);
            }
        }, -2),

        new("ocarina", 0.9f, (track, step) =>
        {
            if (step > 0)
                track.Note(0, Whistle, Row(step));
            else
                track.Notes(0, Whistle, "c5 e g e", 0.16f, 0.7f);
            track.Echo(0.1f);
        }, -2),

        new("guitar ukulele guitarloop hawaii hawai", 1.2f, (track, step) =>
        {
            if (step > 0)
            {
                track.Note(0, Ukulele, Row(step) - Octave);
                return;
            }
            track.Notes(0, Ukulele, "g4 c5 e a", 0.02f, 0.6f);
            track.Notes(0.35f, Ukulele, "a4 c5 f a", 0.02f, 0.5f);
            track.Notes(0.6f, Ukulele, "g4 c5 e c6", 0.02f, 0.6f);
        }, -2),

        new("leafflute grassflute", 0.9f, (track, step) =>
        {
            foreach (var (i, pitch) in (step > 0 ? [Row(step)] : new[] { Row(5), Row(3), Row(5), Row(8) }).Index())
                track.Add(i * 0.22f, Samples.Soften(Tone(0.34f, [Pitch.Frequency(pitch) * 0.92f, Pitch.Frequency(pitch), Pitch.Frequency(pitch)], [0.6f, 1, 0.7f, 0], Wave.Reed, 0.014f, 9), 0.02f, 0.06f));
            track.Echo(0.1f);
        }, -7),

        new("beatbox mouthmusic", 1, (track, step) =>
        {
            if (step > 0)
            {
                var pitch = Pitch.Frequency(Row(step) - Octave);
                track.Add(0, Voice(0.3f, [pitch * 0.9f, pitch, pitch], [0.5f, 1, 0.8f, 0], "muau"));
                return;
            }
            for (var i = 0; i < 8; i++)
            {
                track.Add(i * 0.2f, i % 4 == 0 ? Voice(0.16f, [170, 70], Envelope.Hit, "uum") : i % 4 == 2 ? Noise(0.12f, [2600, 1500], Envelope.Hit, 0.9f) : Noise(0.07f, [7500], Envelope.Hit, 0.7f), i % 2 == 0 ? 1 : 0.5f);
            }
        }, -3),
    ];

    private const int Octave = 12;

    /// <summary>A skin rings in tones of its own, and its pitch falls a little after the stroke.</summary>
    private static void Drum(Track track, int pitch, float volume = 1)
    {
        var tone = Pitch.Frequency(pitch - Octave);
        track.Add(0, Struck(0.7f, tone, (1, 0.8f, 0.6f), (1.59f, 0.4f, 0.3f), (2.14f, 0.3f, 0.2f), (2.65f, 0.15f, 0.12f)), volume);
        track.Add(0, Tone(0.08f, [tone * 1.6f, tone], Envelope.Hit, Wave.Sine), volume * 0.5f);
    }

    private static void Rhythm(Track track, Instrument strong, Instrument weak)
    {
        for (var i = 0; i < 4; i++)
            track.Note(i * 0.25f, i % 2 == 0 ? strong : weak, i, i % 2 == 0 ? 1 : 0.4f);
        track.Note(0.625f, strong, 1, 0.5f);
    }
}

using static Tovana.Stock.Instruments;
using static Tovana.Stock.Make;

namespace Tovana.Stock;

/// <summary>What tells a child how things stand: right, not yet, done, here it comes.</summary>
internal static class Signals
{
    private static readonly int[] s_scale = [72, 74, 76, 77, 79, 81, 83, 84, 86, 88, 89, 91, 93, 95, 96];

    public static Effect[] All { get; } =
    [
        // Two low wooden notes, falling: "not this one", never a scolding.
        new("wrong fail blockfail bad error incorrect negative mistake robotfail", 0.7f, track =>
        {
            track.Notes(0, Marimba, "g4 eb", 0.16f);
            track.Add(0, Tone(0.14f, [190, 175], Envelope.Hit), 0.4f);
            track.Add(0.16f, Tone(0.22f, [155, 138], Envelope.Hit), 0.4f);
            track.Echo(0.06f, 0.6f);
        }, -2),

        // A trumpet that smiles about itself.
        new("trumpetfail", 1.5f, track =>
        {
            foreach (var (at, pitch, seconds) in new[] { (0f, 392f, 0.28f), (0.32f, 370f, 0.28f), (0.64f, 349f, 0.75f) })
                track.Add(at, Tone(seconds, [pitch, pitch, pitch * 0.97f], [0, 1, 0.8f, 0.7f, 0], Wave.Reed, 0.02f, 6), 0.8f);
            track.Echo(0.1f);
        }, -5),

        new("success correct right answer good ok yes positive possitive", 1.1f, (track, step) =>
        {
            var notes = (step % 3) switch { 1 => "e5 g c6", 2 => "g5 a c6", _ => "g5 c6" };
            track.Notes(0, Celesta, notes, 0.085f, 0.7f);
            track.Notes(0, Marimba, notes, 0.085f, 0.6f, -12);
            track.Echo(0.12f);
        }) { Tunes = 3 },

        new("clear complete finish fanfare wineffect done levelup upgrade tada outro proof goal score win", 2.4f, (track, step) =>
        {
            // A run up to a chord, one on the way, and home: the same joy in four tunes.
            var (run, first, low, second, last) = (step % 4) switch
            {
                1 => ("c5 e g c6", "f5 a c6", "f4 a c5 f", "g5 b d6", "g5 c6 e"),
                2 => ("e5 d e g", "a5 c6 e", "a3 e4 a c5", "f5 a d6", "e5 g c6"),
                3 => ("g4 a c5 d", "e5 g c6", "c4 g c5 e", "d5 g b", "c6 e g"),
                _ => ("g4 c5 e g", "c6 e g", "c4 g c5 e g", "a5 c6 f", "g5 c6 e"),
            };
            track.Notes(0, Marimba, run, 0.1f, 0.6f);
            track.Notes(0.4f, Celesta, first, 0.02f, 0.5f);
            track.Notes(0.4f, Harp, low, 0.025f, 0.5f);
            track.Notes(0.75f, Celesta, second, 0, 0.25f);
            track.Notes(1, Celesta, last, 0, 0.5f);
            track.Notes(1, Harp, "c4 e g c5", 0.02f, 0.5f);
            Sprinkle(track, 1.1f, 8, 0.07f, 0.12f);
            track.Echo(0.2f, 1.5f);
        }, 1) { Tunes = 4 },

        new("start startcount countdown go ready begin next signal opening", 0.9f, track =>
        {
            track.Notes(0, Pizzicato, "g4 c5 e", 0.1f, 0.7f);
            track.Notes(0.3f, Celesta, "g5 c6", 0, 0.5f);
            track.Notes(0.3f, Pizzicato, "c4 g c5", 0, 0.5f);
            track.Echo(0.12f);
        }),

        new("number count minute hour digit slidenote", 0.5f, (track, step) =>
        {
            track.Note(0, Marimba, Row(step, 4), 0.8f);
            track.Add(0, Tone(0.05f, [500, 900], Envelope.Hit, Wave.Sine), 0.25f);
        }, -2),

        new("marimba xylophone glockenspiel music melody note dance song humming", 1, (track, step) =>
        {
            if (step > 0)
                track.Note(0, Marimba, Row(step));
            else
                track.Notes(0, Marimba, "c5 d e g c6", 0.07f, 0.7f);
            track.Echo(0.08f);
        }),

        new("slideup slider", 0.9f, (track, step) =>
        {
            if (step > 0)
                track.Note(0, Harp, Row(step));
            else
                track.Notes(0, Harp, "c5 d e f g a b c6", 0.045f, 0.5f);
            track.Echo(0.1f);
        }, -2),

        new("pluck string pororong scarecrow", 0.8f, (track, step) =>
        {
            if (step > 0)
                track.Note(0, Ukulele, Row(step));
            else
                track.Notes(0, Ukulele, "g4 c5 e a", 0.04f, 0.7f);
            track.Echo(0.08f);
        }),

        new("twinkle blink sparkle particle star shine glitter light bulb flash mirrorball shiny", 1.3f, track =>
        {
            Sprinkle(track, 0, 11, 0.07f, 0.3f);
            track.Echo(0.2f, 1.4f);
        }, -4),

        new("magic fairy transform wand change wake", 1.7f, track =>
        {
            track.Notes(0, Harp, "c5 e f# g b d6 e g", 0.055f, 0.4f);
            Sprinkle(track, 0.4f, 9, 0.06f, 0.2f);
            track.Add(0, Noise(0.9f, [1500, 6000], Envelope.Swell, 0.5f), 0.08f);
            track.Echo(0.25f, 1.6f);
        }, -1),

        new("appear apear show arrive born wakeup create", 0.7f, track =>
        {
            track.Notes(0, Pizzicato, "c5 e g c6", 0.045f, 0.6f);
            track.Add(0, Noise(0.3f, [500, 1800], Envelope.Swell, 1), 0.15f);
            track.Notes(0.18f, Celesta, "e6", 0, 0.35f);
            track.Echo(0.1f);
        }, -2),

        new("disappear vanish hide remove delete", 0.7f, track =>
        {
            track.Notes(0, Pizzicato, "c6 g5 e c", 0.045f, 0.6f);
            track.Add(0.08f, Noise(0.4f, [1800, 400], Envelope.Swell, 1), 0.2f);
            track.Echo(0.1f);
        }, -3),

        new("coin money cash pay token", 0.8f, track =>
        {
            track.Add(0, Struck(0.3f, 1975, (1, 0.5f, 0.4f), (2.1f, 0.2f, 0.25f), (3.3f, 0.1f, 0.15f)));
            track.Add(0.075f, Struck(0.7f, 2637, (1, 0.6f, 0.9f), (2.1f, 0.2f, 0.4f), (3.3f, 0.08f, 0.2f)));
            track.Echo(0.08f);
        }, -3),

        new("heart love", 1, track =>
        {
            track.Notes(0, Celesta, "e5 g#", 0, 0.5f);
            track.Notes(0.14f, Celesta, "b5 e6", 0, 0.6f);
            track.Add(0, Tone(0.16f, [75, 60], Envelope.Hit), 0.5f);
            track.Add(0.14f, Tone(0.18f, [85, 62], Envelope.Hit), 0.5f);
            track.Echo(0.18f);
        }),

        new("sun rainbow morning glow", 1.8f, track =>
        {
            track.Notes(0, Harp, "d5 f# a d6 f# a", 0.09f, 0.35f);
            foreach (var pitch in new[] { 293.7f, 440, 587.3f })
                track.Add(0, Samples.Soften(Pad.Play(pitch, 1), 0.5f, 0.6f), 0.35f);
            track.Echo(0.2f, 1.6f);
        }, -2),

        new("hifive highfive", 1.1f, track =>
        {
            People.Clap(track, 0, 1.4f, 2);
            track.Notes(0.08f, Celesta, "g5 c6 e g", 0.05f, 0.4f);
            track.Echo(0.14f);
        }),

        new("question quiz curious hint what puzzled think", 0.8f, track =>
        {
            track.Notes(0, Pizzicato, "e4 g", 0.14f, 0.7f);
            track.Notes(0.28f, Clarinet, "c#5", 0, 0.25f);
            track.Echo(0.1f);
        }, -2),

        new("bell ding chime ring xmas santa sleigh gong clang", 1.4f, (track, step) =>
        {
            var pitch = Row(step, 4) + 12;
            track.Note(0, Celesta, pitch, 0.7f);
            track.Note(0, Vibraphone, pitch - 12, 0.35f);
            track.Note(0, Drums.Triangle, 0, 0.15f);
            track.Echo(0.1f);
        }, -2),
    ];

    /// <summary>High notes like dust in the sun, each somewhere else.</summary>
    private static void Sprinkle(Track track, float at, int count, float every, float volume)
    {
        int[] notes = [84, 91, 88, 96, 93, 86, 100, 91, 96, 98, 103];
        var hand = new Hiss(11);
        for (var i = 0; i < count; i++)
            track.Note(at + (i * every * (1 + (hand.Next() * 0.3f))), MusicBox, notes[i % notes.Length], volume * (1 - (0.6f * i / count)), hand.Next() * 0.7f);
    }

    /// <summary>The note at this step of a row; steps begin at 1.</summary>
    internal static int Row(int step, int otherwise = 0) => s_scale[step > 0 ? (step - 1) % s_scale.Length : otherwise];
}

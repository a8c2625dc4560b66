using static Tovana.Stock.Instruments;
using static Tovana.Stock.Make;

namespace Tovana.Stock;

/// <summary>Things and feet on the move.</summary>
internal static class Motion
{
    public static Effect[] All { get; } =
    [
        new("whoosh swing throw wag swoosh move moving flick fast parachute shipmove", 0.55f, track =>
        {
            track.Add(0, Noise(0.5f, [350, 1500, 2200, 700], [0, 0.3f, 1, 0.4f, 0.1f, 0], 0.7f));
            track.Add(0, Noise(0.45f, [2500, 5000, 3000], [0, 0.2f, 1, 0.2f, 0], 1, 3), 0.2f);
        }, -5) { Varies = true },

        new("jump hop hurdle", 0.4f, track => track.Add(0, Tone(0.32f, [230, 380, 690], [0.6f, 1, 0.7f, 0.3f, 0])), -4) { Varies = true },

        new("boing poing bounce spring wobble jelly rubber trampoline pudding dizzy oing tilt", 0.75f, track =>
        {
            track.Add(0, Tone(0.7f, [180, 420, 250, 380, 270, 350, 290, 330, 300], [1, 0.8f, 0.6f, 0.4f, 0.25f, 0.12f, 0], Wave.Hollow));
            track.Add(0, Tone(0.08f, [160, 110], Envelope.Hit), 0.6f);
        }, -4),

        // Two steps, left and right; over and over they are a walk.
        new("walk step foot walking footstep run runfootstep", 0.9f, track =>
        {
            for (var i = 0; i < 2; i++)
            {
                var at = 0.04f + (i * 0.45f);
                track.Add(at, Tone(0.09f, [210 - (i * 24), 120], Envelope.Hit), 0.6f, i - 0.5f);
                track.Add(at, Noise(0.07f, [1100 - (i * 150), 600], Envelope.Hit, 1.2f, (uint)i + 2), 1.3f, i - 0.5f);
                track.Add(at + 0.07f, Noise(0.06f, [2200, 1400], Envelope.Hit, 1, (uint)i + 8), 0.25f, i - 0.5f);
            }
        }, -7) { Varies = true },

        new("wheel roll rolling spin cart wagon skate bicycle biking kickboard sled toycar", 1.2f, track =>
        {
            track.Sustain(seconds => Noise(seconds, [260, 340, 270, 350, 260], [0.8f, 1, 0.8f, 1, 0.8f], 0.8f));
            for (var i = 0; i < 8; i++)
                track.Add(i * 0.15f, Struck(0.05f, 520 + (i % 2 * 90), (1, 0.5f, 0.04f)), 0.3f);
        }, -7),

        new("dice", 0.9f, track =>
        {
            foreach (var (at, volume) in new[] { (0f, 1f), (0.11f, 0.8f), (0.2f, 0.9f), (0.31f, 0.6f), (0.39f, 0.5f), (0.5f, 0.35f), (0.57f, 0.25f), (0.62f, 0.15f) })
            {
                track.Add(at, Struck(0.08f, 1150 + (at * 900 % 300), (1, 0.8f, 0.05f), (2.3f, 0.4f, 0.03f)), volume);
                track.Add(at, Noise(0.03f, [1600, 900], Envelope.Hit, 1, (uint)(at * 100)), volume * 0.6f);
            }
        }, -4),

        new("balloon inflate pump", 0.9f, track =>
        {
            track.Add(0, Noise(0.8f, [900, 1700, 2500], [0, 0.7f, 1, 0.8f, 0.1f, 0], 0.7f), 0.8f);
            track.Add(0.1f, Tone(0.7f, [240, 300, 420, 610], [0, 0.4f, 0.7f, 1, 0]), 0.4f);
        }, -5),

        new("grow growth plant sprout flower seed tree up", 1.1f, track =>
        {
            track.Notes(0, Harp, "c4 d e g a c5 d e g", 0.07f, 0.5f);
            track.Add(0, Tone(0.8f, [190, 260, 400, 560], [0, 0.5f, 0.8f, 0.6f, 0]), 0.2f);
            track.Notes(0.66f, Celesta, "c6", 0, 0.4f);
            track.Echo(0.12f);
        }, -3),

        new("sink sinking descent lower minidown boarddown ziplinedown downslide", 0.7f, track =>
        {
            track.Add(0, Tone(0.6f, [620, 480, 330, 230], Envelope.Swell), 0.8f);
            track.Notes(0.02f, Harp, "g5 e c g4 e", 0.09f, 0.3f);
        }, -4),

        new("rattle toy shake maracas seasoning scale seesaw", 0.7f, track =>
        {
            for (var i = 0; i < 5; i++)
                track.Add(i * 0.12f, Noise(0.1f, [4200, 5600], Envelope.Swell, 0.9f, (uint)i + 3), i % 2 == 0 ? 1 : 0.7f);
        }, -6),

        new("carousel ferris ride musicbox", 2, track =>
        {
            track.Notes(0, MusicBox, "c5 g e6 g5 f a c6 a5", 0.24f, 0.6f);
            track.Notes(0, Accordion, "c4", 0, 0.1f);
            track.Echo(0.15f);
        }, -2),

        new("reel fishing zipper zip", 1, track =>
        {
            for (var i = 0; i < 22; i++)
                track.Add(i * 0.042f, Struck(0.03f, 1700 + (i * 18), (1, 0.5f, 0.025f), (2.2f, 0.3f, 0.015f)), 0.6f + (0.4f * (i % 2)));
        }, -7),
    ];
}

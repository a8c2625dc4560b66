using static Tovana.Stock.Instruments;
using static Tovana.Stock.Make;

namespace Tovana.Stock;

/// <summary>What fingers do on the screen, and the paper, cloth and buttons under them.</summary>
internal static class Touches
{
    public static Effect[] All { get; } =
    [
        new("touch tap click insectclick select choice finger guide", 0.18f, track =>
        {
            track.Add(0, Struck(0.16f, 640, (1, 1, 0.13f), (2.7f, 0.3f, 0.05f)));
            track.Add(0, Noise(0.02f, [2600, 1500], Envelope.Hit, 1), 0.4f);
        }, -5) { Varies = true },

        new("pop bubblepop waterpop burst pung carrot banana watermelon candy balloonpop splat squish", 0.22f, track =>
        {
            track.Add(0, Tone(0.11f, [320, 560, 980], Envelope.Hit, Wave.Sine));
            track.Add(0, Noise(0.03f, [1800, 900], Envelope.Hit, 1), 0.4f);
        }, -3) { Varies = true },

        new("pickup dragtouch drag pick hold catch collect grab lift take tongs dragstart", 0.3f, track =>
        {
            track.Notes(0, Pizzicato, "e5 a", 0.06f, 0.8f);
            track.Add(0, Tone(0.1f, [420, 760], Envelope.Hit, Wave.Sine), 0.3f);
        }, -4),

        new("drop smalldrop objectdrop putdown put fall landing thump bump down smalldown bigdown dragdrop ball thud kick", 0.35f, track =>
        {
            track.Add(0, Tone(0.16f, [340, 170, 130], Envelope.Hit));
            track.Add(0, Struck(0.2f, 420, (1, 0.6f, 0.15f), (2.6f, 0.2f, 0.06f)));
            track.Add(0, Noise(0.04f, [1100, 500], Envelope.Hit, 1.2f), 0.5f);
        }, -3) { Varies = true },

        new("placed topping tile attach fit puzzle piece inthebasket container inbox slot connector merge fix card cube block", 0.45f, track =>
        {
            track.Add(0, Struck(0.1f, 900, (1, 0.8f, 0.07f), (2.5f, 0.4f, 0.04f)));
            track.Add(0.05f, Struck(0.14f, 680, (1, 0.9f, 0.1f), (2.7f, 0.3f, 0.05f)));
            track.Notes(0.05f, Marimba, "g5", 0, 0.5f);
        }, -3),

        new("back return returntocontainer reset rewind retry repeat refresh", 0.55f, track =>
        {
            track.Add(0, Tone(0.3f, [760, 560, 330], Envelope.Swell), 0.6f);
            track.Add(0.26f, Tone(0.14f, [260, 180], Envelope.Hit));
            track.Add(0.26f, Noise(0.03f, [900, 500], Envelope.Hit, 1.2f), 0.4f);
        }, -4) { Varies = true },

        // Something heavy slides a little.
        new("push shove heave", 0.7f, track =>
        {
            track.Add(0, Noise(0.65f, [260, 420, 330, 240], [0, 0.8f, 1, 0.6f, 0], 1));
            track.Add(0, Noise(0.6f, [900, 1300, 1000], [0, 0.5f, 0.7f, 0.3f, 0], 0.8f, 5), 0.3f);
        }, -6),

        new("button switch keypad numpad keyboard numberpad press typing", 0.25f, track =>
        {
            track.Add(0, Struck(0.06f, 1250, (1, 0.6f, 0.04f), (2.3f, 0.4f, 0.03f)));
            track.Add(0.07f, Struck(0.12f, 880, (1, 0.9f, 0.09f), (2.1f, 0.3f, 0.05f)));
        }, -4) { Varies = true },

        new("join connect linestep dot stick attached", 0.5f, (track, step) =>
        {
            track.Note(0, Ukulele, 76 + (step * 2 % 12), 0.8f);
            track.Add(0, Tone(0.06f, [600, 900], Envelope.Hit, Wave.Sine), 0.3f);
        }, -3),

        new("stamp mark", 0.4f, track =>
        {
            track.Add(0, Tone(0.14f, [230, 130, 95], Envelope.Hit), 0.7f);
            track.Add(0, Noise(0.06f, [1100, 500], Envelope.Hit, 1.3f), 1.8f);
            track.Add(0.14f, Noise(0.08f, [1900, 2600], Envelope.Swell, 0.8f), 0.25f);
        }, -2) { Varies = true },

        new("paper unwrap page book notebook letter map fold ticket wrap packing gift present tape rip", 0.6f, track =>
        {
            track.Add(0, Noise(0.3f, [2200, 4200, 3000], [0, 0.7f, 0.3f, 1, 0.4f, 0.7f, 0], 0.9f));
            track.Add(0.26f, Noise(0.25f, [3400, 1900], [0, 1, 0.3f, 0.5f, 0.1f, 0], 0.9f, 4), 0.8f);
        }, -6) { Varies = true },

        new("cloth rustle dress belt bag ribbon costume hat shirt wig towel hanger beard", 0.6f, track =>
        {
            track.Add(0, Noise(0.32f, [900, 1700, 1200], [0, 1, 0.4f, 0.8f, 0.2f, 0], 1.2f));
            track.Add(0.22f, Noise(0.34f, [1300, 2100, 1000], [0, 0.8f, 0.3f, 0.6f, 0.1f, 0], 1.2f, 6), 0.8f);
        }, -6) { Varies = true },

        new("pen pencil draw write stroke crayon line chalk color paint sketch", 0.8f, track => People.Strokes(track, 5, 0.15f, 2600, 3300, 0.5f), -8),

        new("eraser erase rub wipe", 0.8f, track => People.Strokes(track, 5, 0.15f, 900, 1250, 0.7f), -6),

        new("cut scissors slice cutting snip snap", 0.5f, track =>
        {
            foreach (var at in new[] { 0, 0.22f })
            {
                track.Add(at, Noise(0.11f, [2800, 5200], [0, 0.4f, 0.8f, 1, 0], 0.35f), 0.8f);
                track.Add(at + 0.1f, Struck(0.12f, 2900, (1, 0.25f, 0.1f), (1.53f, 0.15f, 0.07f)));
            }
        }, -5),

        new("curtain", 1, track =>
        {
            track.Add(0, Noise(0.95f, [700, 1500, 1900], [0, 0.7f, 1, 0.8f, 0.2f, 0], 1));
            for (var i = 0; i < 9; i++)
                track.Add(0.05f + (i * 0.085f), Struck(0.08f, 1900 + (i % 3 * 240), (1, 0.25f, 0.07f)), 0.5f);
        }, -5),

        new("panel slide screen menu drawer popup open close inventory silde slidingup", 0.5f, track =>
        {
            track.Add(0, Noise(0.4f, [400, 900, 1500], [0, 0.5f, 1, 0.3f, 0], 0.9f));
            track.Add(0.05f, Tone(0.32f, [280, 420, 560], Envelope.Swell), 0.4f);
        }, -6),
    ];
}

using static Tovana.Stock.Make;

namespace Tovana.Stock;

/// <summary>Water, wind, fire and what they do.</summary>
internal static class Nature
{
    public static Effect[] All { get; } =
    [
        new("splash dive watersplash swimming swim jumpwater uptothewater mud", 0.9f, track =>
        {
            track.Add(0, Noise(0.6f, [900, 2600, 1600], [0, 1, 0.5f, 0.25f, 0.1f, 0], 1.2f));
            track.Add(0, Tone(0.12f, [260, 130], Envelope.Hit), 0.6f);
            Drops(track, 0.25f, 6, 0.08f, 0.3f);
        }, -4) { Varies = true },

        // It sucks at whatever sinks into it, and lets go.
        new("squelch", 0.6f, track =>
        {
            track.Add(0, Noise(0.36f, [320, 210, 620], [0, 1, 0.5f, 0.8f, 0], 0.9f));
            track.Add(0.3f, Tone(0.13f, [150, 330], Envelope.Hit), 0.7f);
        }, -4) { Varies = true },

        new("bubble bubbles soda boil soapbubble", 1, track => Drops(track, 0, 13, 0.065f, 1), -5) { Varies = true },

        // Two wet hands rub each other, and bubbles burst between them.
        new("soap wash shampoo lather", 1.1f, track =>
        {
            People.Strokes(track, 4, 0.25f, 900, 1300, 1);
            Drops(track, 0.05f, 12, 0.08f, 0.55f);
        }, -5),

        new("drip water waterdrop", 0.4f, track => Drops(track, 0, 2, 0.13f, 1), -5),

        new("pour juice coffee watertap fill watering spray waterspray fountain watergun cup milk ketchup liquid watersprinkle shower bath", 1.3f, track =>
        {
            track.Sustain(seconds => Noise(seconds, [700, 1000, 1500], [0.8f, 1, 0.9f], 0.8f), 0.5f);
            Drops(track, 0.02f, 24, 0.05f, 0.6f);
        }, -6),

        new("rain raining smog fog", 2, track =>
        {
            track.Sustain(seconds => Noise(seconds, [4200, 4600, 4200], [1], 1.4f), 0.5f);
            Drops(track, 0, 26, 0.075f, 0.35f);
        }, -8),

        new("wind storm air tornado leaves windleaves weather", 2, track =>
        {
            track.Sustain(seconds => Noise(seconds, [380, 700, 450, 900, 380], [0.5f, 1, 0.6f, 0.9f, 0.5f], 0.45f));
            track.Sustain(seconds => Noise(seconds, [2600, 3400, 2600], [0.3f, 0.8f, 0.3f], 1, 9), 0.15f);
        }, -8),

        new("wave sea beach ocean waveloop surf", 2.6f, track =>
        {
            track.Sustain(seconds => Noise(seconds, [500, 1100, 1900, 900, 500], [0.15f, 0.6f, 1, 0.4f, 0.15f], 1.3f));
        }, -7) { Varies = true },

        new("steam smoke vapor fizz hiss poopmove gas kettle snake", 0.9f, track => track.Add(0, Noise(0.85f, [5200, 3600, 2800], [0, 1, 0.7f, 0.4f, 0.15f, 0], 1)), -9),

        new("explode boom bang firecracker crash explosion bomb poophit poopoodrop firework cakecrush thunder break smash", 1, track =>
        {
            track.Add(0, Tone(0.4f, [130, 62, 45], Envelope.Hit, Wave.Sine));
            track.Add(0, Noise(0.55f, [1100, 500, 260], Envelope.Hit, 1.4f), 1.6f);
            for (var i = 0; i < 7; i++)
                track.Add(0.18f + (i * 0.07f), Noise(0.04f, [2600 + (i * 300), 1800], Envelope.Hit, 0.7f, (uint)i + 5), 0.25f - (i * 0.025f), (i % 3) - 1);
            track.Echo(0.12f);
        }, -2),

        // Soft and short: dust, a bit of magic, a small fart.
        new("puff poof", 0.6f, track =>
        {
            track.Add(0, Noise(0.5f, [1500, 700, 350], [0, 1, 0.5f, 0.2f, 0], 1.2f));
            track.Add(0, Noise(0.25f, [4200, 2600], [0, 1, 0.3f, 0], 1, 7), 0.2f);
        }, -6),

        new("fire fireon ignite burn campfire flame cooking fry frying heat hot sizzle", 1.5f, track =>
        {
            track.Sustain(seconds => Noise(seconds, [420, 520, 420], [1], 1.2f), 0.4f);
            var hand = new Hiss(3);
            for (var i = 0; i < 26; i++)
                track.Add(0.04f + ((i + (hand.Next() * 0.8f)) * 0.052f), Noise(0.012f, [2400 + (hand.Next() * 1200)], Envelope.Hit, 0.8f, (uint)i), 0.5f + (hand.Next() * 0.4f));
        }, -8),

        new("hotairballoon burner", 1.8f, track =>
        {
            track.Add(0, Noise(1.7f, [260, 520, 600, 480, 240], [0, 0.9f, 1, 0.8f, 0], 1.2f));
            track.Add(0, Noise(1.6f, [1500, 2100, 1700], [0, 0.8f, 0.9f, 0.5f, 0], 1, 7), 0.25f);
        }, -6),

        new("snow snowdrop snowfall snowman winter meltsnow insnow", 0.9f, track =>
        {
            for (var i = 0; i < 2; i++)
                for (var grain = 0; grain < 9; grain++)
                    track.Add((i * 0.4f) + (grain * 0.018f), Noise(0.03f, [1300 + (grain * 90)], Envelope.Hit, 0.6f, (uint)((i * 10) + grain)), 1 - (grain * 0.08f));
        }, -6),

        new("ice icebreak crack cementcrack glass glassclink egg stone rock clink plate spoon", 0.7f, track =>
        {
            foreach (var (at, pitch) in new[] { (0f, 1760f), (0.05f, 2350), (0.11f, 1480), (0.2f, 2640) })
                track.Add(at, Struck(0.4f, pitch, (1, 0.4f, 0.3f), (2.3f, 0.2f, 0.12f), (3.6f, 0.1f, 0.06f)), 1 - at);
            track.Add(0, Noise(0.06f, [2400, 1400], Envelope.Hit, 1), 0.8f);
        }, -5),

        new("grass bush jungle hay crop", 0.7f, track => People.Strokes(track, 4, 0.16f, 2300, 3100, 0.9f), -7) { Varies = true },

        new("jewel treasure gem crystal diamond treasurebox jem", 1, track =>
        {
            foreach (var (at, pitch) in new[] { (0f, 1568f), (0.07f, 2093), (0.14f, 2637) })
                track.Add(at, Struck(0.8f, pitch, (1, 0.5f, 0.8f), (2.8f, 0.2f, 0.3f)));
            track.Echo(0.18f);
        }, -4),
    ];

    /// <summary>Drops and bubbles: short tones that rise, each from another place.</summary>
    private static void Drops(Track track, float at, int count, float every, float volume)
    {
        var hand = new Hiss(17);
        for (var i = 0; i < count; i++)
        {
            var pitch = 620 + (hand.Next() * 260);
            var seconds = 0.06f + (hand.Next() * 0.02f);
            track.Add(at + ((i + (hand.Next() * 0.35f) + 0.35f) * every), Tone(seconds, [pitch, pitch * 1.25f, pitch * 1.9f], Envelope.Hit, Wave.Sine), volume * (0.75f + (hand.Next() * 0.25f)), hand.Next() * 0.6f);
        }
    }
}

using static Tovana.Stock.Make;

namespace Tovana.Stock;

/// <summary>What people do and make without words.</summary>
internal static class People
{
    public static Effect[] All { get; } =
    [
        new("clap cheer applause hurray yeah joy crowd party birthday", 2, track =>
        {
            var hand = new Hiss(5);
            for (var i = 0; i < 60; i++)
                Clap(track, 0.05f + (1.7f * (i + hand.Next()) / 60), 0.4f + (0.15f * hand.Next()), (uint)i + 3, hand.Next() * 0.8f);
            // A few children call "hey", each with a voice of its own.
            for (var i = 0; i < 6; i++)
            {
                var pitch = 330 + (hand.Next() * 70);
                track.Add(0.15f + (i * 0.05f), Voice(0.9f, [pitch, pitch * 1.35f, pitch * 1.2f], [0, 1, 0.8f, 0.3f, 0], "eaa", 0.8f), 0.2f, hand.Next() * 0.8f);
            }
            track.Echo(0.12f);
        }) { Varies = true },

        new("laugh hihi haha giggle smile happy", 1.2f, track =>
        {
            for (var i = 0; i < 5; i++)
                track.Add(0.04f + (i * 0.17f), Voice(0.13f, [430 - (i * 18), 360 - (i * 18)], [0, 1, 0.6f, 0], "ai", 0.78f, 0.3f), 0.9f - (i * 0.1f));
            track.Echo(0.06f, 0.6f);
        }, -2),

        // Off one goes, and is glad of it.
        new("yippee", 1, track =>
        {
            track.Add(0.02f, Voice(0.85f, [430, 640, 760, 700, 560], [0, 0.7f, 1, 0.8f, 0], "uiii", 0.72f, 0.2f, 0.02f));
            track.Echo(0.07f, 0.6f);
        }, -3),

        new("yawn sleepy", 1.8f, track => track.Add(0.05f, Voice(1.6f, [260, 380, 340, 230, 170], [0, 0.6f, 1, 0.7f, 0.3f, 0], "uaaou", 0.85f, 0.25f)), -3),

        // Two short breaths in, each higher, and out it bursts.
        new("sneeze achoo atishoo", 1.6f, track =>
        {
            track.Add(0, Voice(0.32f, [300, 360], [0, 0.6f, 0.8f, 0], "aa", 0.8f, 0.5f), 0.45f);
            track.Add(0.42f, Voice(0.38f, [350, 450], [0, 0.7f, 1, 0], "aa", 0.8f, 0.5f), 0.6f);
            track.Add(0.95f, Noise(0.22f, [3600, 2600, 1500], Envelope.Hit, 0.8f, 11));
            track.Add(1, Voice(0.4f, [520, 400, 250], [0, 1, 0.6f, 0.2f, 0], "iuu", 0.8f, 0.35f), 0.9f);
            track.Echo(0.08f, 0.6f);
        }, -3),

        // The air comes in with a rattle, and goes out softly.
        new("snore snoring sleep asleep", 2.2f, track =>
        {
            track.Add(0.05f, Tone(0.85f, [62, 74, 82, 70], [0, 0.5f, 1, 0.8f, 0], Wave.Reed, 0.06f, 27), 0.8f);
            track.Add(0.05f, Noise(0.85f, [320, 480, 620, 420], [0, 0.5f, 1, 0.7f, 0], 0.7f), 0.8f);
            track.Add(1.15f, Noise(0.9f, [1300, 1000, 700], [0, 0.7f, 0.5f, 0.25f, 0], 0.9f, 3), 0.4f);
        }, -6),

        new("cry babycry sob weep", 1.4f, track =>
        {
            foreach (var at in new[] { 0f, 0.7f })
                track.Add(at, Voice(0.6f, [410, 560, 540, 480, 390], [0, 0.7f, 1, 0.9f, 0.4f, 0], "uaaa", 0.7f, 0.15f, 0.02f), at == 0 ? 1 : 0.8f);
        }, -4),

        new("eat crunch bite chew food cake cookie snack feed carrotbite meat", 1.1f, track =>
        {
            for (var i = 0; i < 3; i++)
                for (var grain = 0; grain < 7; grain++)
                    track.Add((i * 0.32f) + (grain * 0.017f), Noise(0.035f, [1000 + (grain * 170), 600], Envelope.Hit, 0.8f, (uint)((i * 9) + grain)), 1 - (grain * 0.1f) - (i * 0.15f));
        }, -4) { Varies = true },

        new("drink gulp burp sip straw", 0.9f, track =>
        {
            for (var i = 0; i < 3; i++)
                track.Add(i * 0.26f, Tone(0.16f, [170, 330, 240], Envelope.Swell, Wave.Soft), 1 - (i * 0.15f));
            for (var i = 0; i < 3; i++)
                track.Add(i * 0.26f, Noise(0.14f, [500, 900], Envelope.Swell, 0.6f), 0.5f);
        }, -3),

        new("fart", 0.9f, track =>
        {
            track.Add(0.02f, Tone(0.75f, [95, 128, 104, 138, 92, 70], [0, 1, 0.7f, 0.95f, 0.5f, 0.7f, 0], Wave.Reed, 0.09f, 31), 0.9f);
            track.Add(0.02f, Noise(0.7f, [420, 700, 480, 360], [0, 0.8f, 0.5f, 0.8f, 0.3f, 0], 0.5f), 0.45f);
        }, -3),

        new("hungry stomach tummy", 1.3f, track =>
        {
            track.Add(0, Tone(1.2f, [130, 185, 120, 165, 110, 140], [0, 1, 0.4f, 0.9f, 0.3f, 0.6f, 0], Wave.Reed, 0.05f, 13), 0.8f);
            track.Add(0, Noise(1.2f, [380, 620, 420, 560], [0, 1, 0.3f, 0.8f, 0.2f, 0], 0.4f), 0.6f);
        }, -3),

        new("blow breath candle fan dryer hairdry", 0.9f, track =>
        {
            track.Add(0, Noise(0.85f, [700, 1300, 1000], [0, 1, 0.9f, 0.6f, 0.2f, 0], 1.1f));
            track.Add(0, Noise(0.8f, [4200, 3200], [0, 1, 0.6f, 0.2f, 0], 1), 0.25f);
        }, -5),

        // The second is a higher voice, the third a lower one.
        new("surprise wow flustered oh", 0.7f, (track, step) =>
        {
            var pitch = step switch { 2 => 1.3f, 3 => 0.78f, _ => 1 };
            track.Add(0, Voice(0.65f, [300 * pitch, 470 * pitch, 400 * pitch], [0, 1, 0.8f, 0.3f, 0], "uoo", 0.8f));
        }, -3),

        // Two short sounds say no. The second is a higher voice, the third a lower one.
        new("protest nope", 0.6f, (track, step) =>
        {
            var pitch = step switch { 2 => 1.3f, 3 => 0.78f, _ => 1 };
            track.Add(0, Voice(0.2f, [390 * pitch, 370 * pitch], [0, 1, 0.6f, 0], "aa", 0.8f));
            track.Add(0.26f, Voice(0.3f, [310 * pitch, 250 * pitch], [0, 1, 0.6f, 0.2f, 0], "aa", 0.8f));
        }, -3),

        new("brushteeth brush comb", 1, track => Strokes(track, 6, 0.15f, 3800, 5200, 0.6f), -6),

        new("ghost howl wolf", 1.4f, track =>
        {
            track.Add(0, Voice(1.3f, [320, 440, 380, 300], Envelope.Swell, "uou", 0.9f, 0.1f, 0.03f));
            track.Echo(0.3f, 1.6f);
        }, -4),
    ];

    /// <summary>Two hands; each pair sounds a little different.</summary>
    public static void Clap(Track track, float at, float volume, uint seed, float pan = 0)
    {
        var pitch = 1100 + (seed * 137 % 700);
        track.Add(at, Noise(0.09f, [pitch, pitch * 0.8f], [1, 0.5f, 0.15f, 0.05f, 0], 0.8f, seed), volume, pan);
    }

    /// <summary>Something rubs to and fro.</summary>
    public static void Strokes(Track track, int count, float every, float there, float back, float width)
    {
        for (var i = 0; i < count; i++)
        {
            var pitch = i % 2 == 0 ? there : back;
            track.Add(i * every, Noise(every * 1.05f, [pitch * 0.8f, pitch, pitch * 0.9f], Envelope.Swell, width, (uint)i + 20), 1 - (0.25f * (i % 2)));
        }
    }
}

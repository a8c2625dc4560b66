using static Tovana.Stock.Instruments;
using static Tovana.Stock.Make;

namespace Tovana.Stock;

/// <summary>Vehicles, appliances and clocks, all a little smaller and friendlier than life.</summary>
internal static class Machines
{
    public static Effect[] All { get; } =
    [
        new("engine car carstart drive truck bus vroom idle tire startup driving engineloop acceleration forkcrane excavator cement tractor carslow elecar diesel busride", 1.6f, track =>
        {
            track.Sustain(seconds => Tone(seconds, [96, 118, 134, 120, 96], [0.8f, 1, 0.9f], Wave.Reed, 0.03f, 17));
            track.Sustain(seconds => Noise(seconds, [420, 700, 580, 420], [0.8f, 1, 0.8f], 0.8f), 0.7f);
        }, -6),

        // A car that stands there and can't wait.
        new("idling putter", 1.2f, track =>
        {
            for (var i = 0; i < 12; i++)
                track.Add(i * 0.1f, Struck(0.16f, i % 3 == 0 ? 165 : 150, (1, 0.7f, 0.05f), (2.1f, 1, 0.045f), (3.3f, 0.6f, 0.035f)), i % 2 == 0 ? 1 : 0.8f);
            track.Sustain(seconds => Tone(seconds, [150], [0.8f], Wave.Reed, 0.04f, 10), 0.15f);
        }, -8),

        // The first one is a truck's, the second a car's, the third a scooter's.
        new("horn honk carhorn", 0.7f, (track, step) =>
        {
            var size = step switch { 1 => 0.56f, 3 => 1.7f, _ => 1 };
            foreach (var at in new[] { 0f, 0.24f })
                foreach (var pitch in new[] { 392, 494 })
                    track.Add(at, Samples.Soften(Tone(at == 0 ? 0.16f : 0.34f, [pitch * size], [1, 0.9f], Wave.Hollow), 0.02f, 0.05f), 0.6f);
            track.Echo(0.05f, 0.5f);
        }, -4),

        new("shiphorn ship boat vessel docking", 1.7f, track =>
        {
            foreach (var pitch in new[] { 146.8f, 185 })
                track.Add(0, Samples.Soften(Tone(1.5f, [pitch * 0.97f, pitch, pitch, pitch], [0.8f, 1, 0.9f], Wave.Reed), 0.12f, 0.35f), 0.6f);
            track.Echo(0.15f, 1.5f);
        }, -4),

        new("train trainstart trainstop traingo wagonout steammove", 1.6f, track =>
        {
            for (var i = 0; i < 4; i++)
                track.Add(i * 0.4f, Noise(0.32f, [600, 1300, 700], [0, 1, 0.5f, 0.2f, 0], 1, (uint)i + 1), i % 2 == 0 ? 1 : 0.7f);
            for (var i = 0; i < 4; i++)
                track.Add(0.2f + (i * 0.4f), Struck(0.1f, 330, (1, 0.5f, 0.07f), (2.7f, 0.2f, 0.04f)), 0.4f);
        }, -5),

        new("whistle trainwhistle", 1.1f, track =>
        {
            foreach (var at in new[] { 0f, 0.3f })
                foreach (var pitch in new[] { 659, 784, 988 })
                    track.Add(at, Samples.Soften(Tone(at == 0 ? 0.2f : 0.6f, [pitch * 0.98f, pitch, pitch], [0.9f, 1, 0.8f]), 0.03f, 0.1f), 0.35f);
            track.Add(0, Noise(0.9f, [1600], Envelope.Swell, 1), 0.12f);
            track.Echo(0.12f);
        }, -5),

        new("rocket spaceship launch booster jet rocketfire propel", 1.8f, (track, step) =>
        {
            var size = Height(step);
            track.Sustain(seconds => Noise(seconds, [180 * size, 420 * size, 700 * size, 900 * size], [0.5f, 1, 0.9f, 0.6f], 1.2f));
            track.Sustain(seconds => Tone(seconds, [70 * size, 110 * size, 190 * size, 300 * size], [0.4f, 0.6f, 0.3f], Wave.Reed), 0.4f);
        }, -4),

        new("ufo laser beam scan hover energy electric electricity electricpower battery mainboard space", 1.2f, (track, step) =>
        {
            var (low, high) = (500 * Height(step), 640 * Height(step));
            track.Sustain(seconds => Tone(seconds, [low, high, low, high, low], [0.7f, 1, 0.7f], Wave.Soft, 0.03f, 7));
            track.Echo(0.15f);
        }, -7),

        new("airplane plane propeller helicopter aircraft drone flying", 1.6f, track =>
        {
            track.Sustain(seconds => Tone(seconds, [147, 155, 147], [1], Wave.Reed, 0.02f, 3), 0.8f);
            track.Sustain(seconds => Noise(seconds, [500, 700, 500], [1], 1), 0.3f);
            for (var i = 0; i < 16; i++)
                track.Add(i * 0.1f, Noise(0.08f, [480], Envelope.Swell, 1, (uint)i + 1), 0.7f);
        }, -7),

        new("siren ambulance police policesiren firesiren firetruck", 1.8f, track =>
        {
            for (var i = 0; i < 4; i++)
                track.Add(i * 0.45f, Samples.Soften(Tone(0.44f, [i % 2 == 0 ? 587 : 440], [1], Wave.Hollow), 0.03f, 0.04f));
            track.Echo(0.08f);
        }, -7),

        new("brake carstop skid screech", 0.9f, track =>
        {
            track.Add(0, Tone(0.55f, [980, 900, 760], [0, 0.8f, 1, 0.5f, 0], Wave.Reed, 0.012f, 11), 0.35f);
            track.Add(0, Noise(0.6f, [1900, 1500, 900], [0, 1, 0.8f, 0.3f, 0], 0.5f), 0.7f);
            track.Add(0.6f, Tone(0.16f, [300, 190], Envelope.Hit), 0.6f);
        }, -6),

        // A drawer springs open with a ring.
        new("register posopen posclose posout", 1, track =>
        {
            track.Add(0, Struck(0.06f, 1100, (1, 0.6f, 0.04f), (2.3f, 0.3f, 0.03f)));
            track.Add(0.08f, Struck(0.7f, 2090, (1, 0.7f, 0.4f), (2.02f, 0.35f, 0.25f), (2.9f, 0.15f, 0.12f)));
            track.Add(0.12f, Noise(0.3f, [500, 1100, 800], [0, 0.8f, 1, 0], 0.8f), 0.7f);
            track.Add(0.42f, Struck(0.14f, 420, (1, 0.8f, 0.1f), (2.4f, 0.3f, 0.05f)));
        }, -4),

        new("anvil smith blacksmith forge", 1.1f, track =>
        {
            foreach (var (at, volume) in new[] { (0f, 1f), (0.3f, 0.5f), (0.46f, 0.4f) })
            {
                track.Add(at, Struck(0.6f, 1180, (1, 0.6f, 0.3f), (1.62f, 0.4f, 0.22f), (2.71f, 0.3f, 0.12f)), volume);
                track.Add(at, Noise(0.03f, [2400, 1400], Envelope.Hit, 0.9f), volume);
            }
        }, -5),

        new("robot servo servoin servoout robotmove scannerarm arm", 0.7f, track =>
        {
            track.Add(0, Tone(0.24f, [260, 420, 400], [0, 1, 0.8f, 0], Wave.Hollow), 0.8f);
            track.Add(0.28f, Tone(0.3f, [400, 300, 520], [0, 0.9f, 0.8f, 0], Wave.Hollow), 0.8f);
            track.Add(0.22f, Struck(0.08f, 980, (1, 0.5f, 0.05f)));
        }, -6),

        new("machine lever gear convey conveyor conveyer crane elevator mechine work liftbox factory action turbine electricworks washer", 1.2f, track =>
        {
            track.Sustain(seconds => Tone(seconds, [220, 224, 220], [1], Wave.Hollow), 0.35f);
            track.Sustain(seconds => Noise(seconds, [420, 520, 420], [1], 0.8f), 0.4f);
            for (var i = 0; i < 6; i++)
                track.Add(i * 0.2f, Struck(0.07f, i % 2 == 0 ? 560 : 740, (1, 0.6f, 0.05f), (2.6f, 0.3f, 0.03f)), 0.6f);
        }, -6),

        new("vacuum vaccum vacuumcleaner hoover mixer blender", 1.6f, track =>
        {
            track.Sustain(seconds => Tone(seconds, [150, 196, 196, 196], [1], Wave.Reed), 0.4f);
            track.Sustain(seconds => Noise(seconds, [900, 1500, 1500], [1], 1.2f), 0.8f);
        }, -8),

        new("sweep broom clean cleaned tidy trash bellclean", 0.9f, track => People.Strokes(track, 3, 0.28f, 1500, 2100, 1), -6),

        new("shutter camera polaroid photo picture focus capture", 0.6f, track =>
        {
            track.Add(0, Noise(0.04f, [3200, 1800], Envelope.Hit, 0.7f));
            track.Add(0.09f, Noise(0.06f, [2200, 1300], Envelope.Hit, 0.7f, 4));
            track.Add(0.1f, Struck(0.08f, 1400, (1, 0.4f, 0.05f)));
            track.Add(0.16f, Tone(0.35f, [620, 700], [0, 0.5f, 0.5f, 0], Wave.Hollow), 0.12f);
        }, -4),

        new("phone call phonebell phonebelloop telephone", 1.4f, track =>
        {
            for (var i = 0; i < 2; i++)
                for (var ring = 0; ring < 6; ring++)
                    track.Add((i * 0.65f) + (ring * 0.07f), Struck(0.2f, ring % 2 == 0 ? 1318 : 1047, (1, 0.6f, 0.25f), (2.4f, 0.15f, 0.1f)), 0.7f);
            track.Echo(0.08f);
        }, -5),

        new("message notification renotification recieve receive mail messenger dingdong doorbell", 0.9f, track =>
        {
            track.Notes(0, Celesta, "g5 e5", 0.16f, 0.8f);
            track.Notes(0, Marimba, "g4 e4", 0.16f, 0.4f);
            track.Echo(0.12f);
        }, -2),

        new("send sent", 0.7f, track =>
        {
            track.Notes(0, Celesta, "e5 b5", 0.1f, 0.8f);
            track.Notes(0, Marimba, "e4 b4", 0.1f, 0.4f);
        }, -4),

        new("clock clockdrop ticktock tick timer stopwatch", 1, track =>
        {
            for (var i = 0; i < 2; i++)
                track.Add(i * 0.5f, Struck(0.09f, i == 0 ? 1500 : 1150, (1, 0.8f, 0.05f), (2.5f, 0.3f, 0.03f)));
        }, -7),

        new("alarm beep electronicalarm warning buzzer digital electronic", 0.9f, track =>
        {
            for (var i = 0; i < 3; i++)
                track.Note(i * 0.2f, Celesta, 88, 0.8f);
            track.Echo(0.06f);
        }, -5),

        new("cuckoo", 1.1f, track =>
        {
            track.Add(0, Flute.Play(784, 0.2f));
            track.Add(0.38f, Flute.Play(622, 0.3f));
            track.Echo(0.16f);
        }, -4),

        new("oven toast bake refrigerator microwave kitchen stove ovenbell", 1.2f, track =>
        {
            track.Add(0, Noise(0.2f, [300, 600], Envelope.Swell, 1), 0.7f);
            track.Add(0.16f, Struck(0.1f, 300, (1, 0.8f, 0.07f), (2.3f, 0.3f, 0.04f)));
            track.Add(0.3f, Struck(0.9f, 2093, (1, 0.5f, 1.1f), (2.4f, 0.12f, 0.4f)));
            track.Echo(0.08f);
        }, -3),

        new("vibration buzz vibrate shaking", 0.6f, track =>
        {
            for (var i = 0; i < 2; i++)
                track.Add(i * 0.3f, Samples.Soften(Tone(0.22f, [175], [1], Wave.Reed), 0.02f, 0.04f));
        }, -7),

        new("door dooropen doorclose slidedoor wardrobe gate garage entrance window ovenopen ovenclose spaceshipdoor", 0.9f, track =>
        {
            track.Add(0, Tone(0.5f, [210, 260, 230, 300, 280], [0, 0.3f, 0.6f, 0.4f, 0.5f, 0], Wave.Reed, 0.04f, 19), 0.25f);
            track.Add(0.05f, Noise(0.45f, [400, 700], Envelope.Swell, 1), 0.5f);
            track.Add(0.55f, Tone(0.16f, [220, 120], Envelope.Hit), 0.7f);
            track.Add(0.55f, Struck(0.12f, 420, (1, 1, 0.08f), (2.4f, 0.5f, 0.04f)));
        }, -4) { Varies = true },

        new("knock hammer hammering windowknock hit stake", 0.7f, track =>
        {
            foreach (var at in new[] { 0f, 0.17f, 0.34f })
            {
                track.Add(at, Struck(0.14f, 310, (1, 1, 0.09f), (2.3f, 0.5f, 0.05f), (4.1f, 0.2f, 0.03f)));
                track.Add(at, Noise(0.03f, [900, 500], Envelope.Hit, 1.2f), 0.6f);
            }
        }, -3) { Varies = true },

        new("saw dig shovel construction drill mole digging woodcrack", 1, track => People.Strokes(track, 4, 0.24f, 700, 1500, 0.9f), -5),

        new("squeak squeaky creak hinge mouse mousesqueak teddybear hedgehog", 0.5f, track =>
        {
            track.Add(0, Tone(0.17f, [1150, 1600, 1400], Envelope.Swell, Wave.Soft, 0.01f, 30));
            track.Add(0.2f, Tone(0.2f, [1300, 1800, 1250], Envelope.Swell, Wave.Soft, 0.01f, 30), 0.8f);
        }, -7) { Varies = true },
    ];

    /// <summary>No two of a fleet sound alike: the first flies lowest, the fifth highest. One without a number is the middle one.</summary>
    private static float Height(int step) => MathF.Pow(1.14f, step is > 0 and <= 5 ? step - 3 : 0);
}

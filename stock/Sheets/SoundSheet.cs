namespace Tovana.Stock;

/// <summary>
/// Sounds as pictures: time runs to the right, the pitch rises to the top, bright is loud. Below stand the length and the loudness.
/// </summary>
internal static class SoundSheet
{
    private const int Moments = 60, Tones = 44, Window = 1024;
    private const float Lowest = 80, Highest = 9000, Softest = -75;

    /// <summary>The sounds of these keys; without any, all effects.</summary>
    public static Picture Draw(string[] keys)
    {
        var sounds = (keys.Length == 0 ? Effects.All.Select(static effect => effect.Words[0]).Order() : keys.AsEnumerable()).AsParallel().AsOrdered().Select(Make).ToArray();
        return PictureSheet.Grid(sounds, static (painter, sound, area) => Draw(painter, sound, area), static sound =>
            $"{sound.Name}  {sound.Length:0.0} s  {Loudness.Loudest(sound.Samples, sound.Channels):0} dB");
    }

    private static SoundClip Make(string key) => key.StartsWith("BGM", StringComparison.OrdinalIgnoreCase)
        ? new SoundClip(key, Songs.Find(key).Frames, Songs.Find(key).Make, 2, Song.Rate)
        : new SoundClip(key, Effects.Find(key).Make(Effects.Step(key), Effects.IsLoop(key)), 2);

    private static void Draw(Painter painter, SoundClip sound, Rect area)
    {
        var samples = sound.Samples;
        painter.Fill(Shape.Box(area), Color.Rgb(0x1D1633));
        var (width, height) = (area.Width / Moments, area.Height / Tones);
        var mono = new float[Window * 2];
        var values = new float[Window];
        for (var moment = 0; moment < Moments; moment++)
        {
            var start = (int)((long)moment * samples.Length / 2 / Moments);
            for (var i = 0; i < mono.Length; i++)
            {
                var place = (start + i - Window) * 2;
                mono[i] = place >= 0 && place < samples.Length ? samples[place] : 0;
            }
            Spectrum.Measure(mono, values);
            for (var tone = 0; tone < Tones; tone++)
            {
                var level = 1 - (20 * MathF.Log10(Strongest(values, tone, sound.Rate) + 1e-6f) / Softest);
                if (level > 0)
                    painter.Fill(
                        Shape.Box(new Rect(area.Left + (moment * width), area.Bottom + (tone * height), width + 0.5f, height + 0.5f)),
                        Color.Lerp(Color.Rgb(0x5B2A86), Color.Rgb(0xFFE27A), level).WithAlpha(Math.Min(1, level * 2)));
            }
        }
    }

    private static float Strongest(float[] values, int tone, int rate)
    {
        var from = PlaceOf(tone, rate);
        return values[from..Math.Max(from + 1, PlaceOf(tone + 1, rate))].Max();
    }

    private static int PlaceOf(int tone, int rate) => (int)(Lowest * MathF.Pow(Highest / Lowest, tone / (float)Tones) * 2 * Window / rate);
}

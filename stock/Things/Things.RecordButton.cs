/*
 * Builds one skeleton for a record button and keeps it for all who ask. MakeRecordButton first
 * lays out bones, then hangs slots and their pictures on them, and last describes the animations.
 * These parts find each other by name only: the strings in bars and dots serve as bone, slot and
 * skin key alike, so a name must change everywhere at once. Listen and Bars hold the steps that
 * several animations share, and return the builder so that calls can be chained.
 */
namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>
    /// Keep both odd: half of them, rounded down, is the index of the middle one, and an even count
    /// would stand off centre.
    /// </summary>
    private const int SoundBars = 5, ThoughtDots = 3;

    /// <summary>
    /// Built at the first read; later reads get the same object, so whoever changes it changes it
    /// for all.
    /// </summary>
    private static readonly Lazy<SkeletonData> s_recordButton = new(MakeRecordButton);

    /// <summary>
    /// The button that records an answer. Its microphone turns into bars, green while a child may speak: they lie still until they hear it,
    /// and dance then. Dots hop while the answer is judged.
    /// </summary>
    public static SkeletonData RecordButtonFigure => s_recordButton.Value;

    private static SkeletonData MakeRecordButton()
    {
        string[] bars = [.. Enumerable.Range(0, SoundBars).Select(static i => $"bar{i}")], dots = [.. Enumerable.Range(0, ThoughtDots).Select(static i => $"dot{i}")];
        var builder = new SkeletonBuilder("record button").Bone("root", y: 110).Bone("wave1", "root").Bone("wave2", "root").Bone(Rigs.Body, "root").Bone("sign", Rigs.Body);
        // Five bars stand at x -54, -27, 0, 27 and 54.
        foreach (var (i, bar) in bars.Index())
            builder.Bone(bar, Rigs.Body, x: (i - (SoundBars / 2)) * 27);
        foreach (var (i, dot) in dots.Index())
            builder.Bone(dot, Rigs.Body, x: (i - (ThoughtDots / 2)) * 42);
        builder.Slot(Rigs.Glow, Rigs.Body).Slot("wave1", "wave1").Slot("wave2", "wave2")
            .Slot(Rigs.Body, Rigs.Body, Disc("button", Colors.Purple), Disc("open", Colors.Green), Disc("bad", Colors.Orange))
            .Slot("sign", "sign", MicrophoneSign());
        builder.Data.DefaultSkin.Set(Rigs.Glow, Rigs.Edge).Set("wave1", SoundWave(Colors.Green)).Set("wave2", SoundWave(Colors.Green));
        foreach (var bar in bars)
            builder.Slot(bar, bar).Data.DefaultSkin.Set(bar, BodyParts.Part("bar", 24, 100, new(0.5f, 0.5f), static p => p.Fill(Craft.Box(0, 0, 16, 92, 8), Color.White)));
        foreach (var dot in dots)
            builder.Slot(dot, dot).Data.DefaultSkin.Set(dot, BodyParts.Part("dot", 32, 32, new(0.5f, 0.5f), static p => p.Fill(Shape.Circle(14), Color.White)));

        // Animations that follow each other meet at equal values: micToWaiting ends with the bars
        // at 0.2 and the body at 1, where waiting begins. Waiting and listening also end as they
        // begin, so they can repeat without a jump. In waiting a bump runs along the bars, 0.2 s
        // later for each; the last bar is back down at 1.4 s, before the closing key at 1.6.
        builder
            .Animation("mic", 0.6f, static m => m.Scale(Rigs.Body, (0, 1), (0.2f, 1.06f), (0.6f, 1)))
            .Animation("micToWaiting", 0.6f, m => Listen(m, from: 0.2f)
                .Show("sign", (0, "mic"), (0.2f, null)).Scale("sign", (0, 1), (0.2f, 0.1f)).Scale(Rigs.Body, (0, 1), (0.15f, 0.86f), (0.4f, 1.08f), (0.6f, 1))
                .Bars(bars, static (_, height) => [(0.2f, 0.05f), (0.4f, height * 0.5f), (0.6f, 0.2f)], from: 0.2f))
            .Animation("waiting", 1.6f, m => Listen(m).Show("sign", (0, null)).Scale(Rigs.Body, (0, 1), (0.8f, 1.05f), (1.6f, 1))
                .Bars(bars, static (i, _) => [(0, 0.2f), (0.2f + (i * 0.2f), 0.2f), (0.4f + (i * 0.2f), 0.34f), (0.6f + (i * 0.2f), 0.2f), (1.6f, 0.2f)]))
            .Animation("listening", 0.8f, m => SpreadWaves(Listen(m).Show("sign", (0, null)), 1.5f).Scale(Rigs.Body, (0, 1.05f), (0.4f, 1.1f), (0.8f, 1.05f))
                .Bars(bars, static (i, height) => [(0, height * 0.5f), (0.2f, i % 2 == 0 ? height : 0.3f), (0.4f, height * 0.6f), (0.6f, i % 2 == 0 ? 0.3f : height), (0.8f, height * 0.5f)]))
            .Animation("processing", 1.2f, m =>
            {
                m.Show("sign", (0, null));
                // Each dot hops 0.2 s after the one before; the third lands at 0.8 s, which leaves
                // a rest of 0.4 s.
                foreach (var (i, dot) in dots.Index())
                    m.Show(dot, (0, "dot")).MoveY(dot, (i * 0.2f, 0), (0.2f + (i * 0.2f), 22), (0.4f + (i * 0.2f), 0));
            })
            .Animation("error", 0.9f, static m => m.Show(Rigs.Body, (0, "bad")).MoveX(Rigs.Body, (0, 0), (0.12f, 14), (0.28f, -14), (0.44f, 10), (0.6f, -6), (0.9f, 0)))
            .Animation("completeToMic", 0.6f, static m => m.Scale("sign", (0, 0.1f), (0.3f, 1.2f), (0.6f, 1)).Scale(Rigs.Body, (0, 1), (0.15f, 0.9f), (0.4f, 1.06f), (0.6f, 1)));
        PropMoves.AddTo(builder, 220);
        // The root bone's y of 110 is the middle of this square, so the button sits in its centre.
        builder.Data.Bounds = new Rect(-110, 0, 220, 220);
        UnknownNames.Help(builder.Data);
        return builder.Data;

        static MovementBuilder Listen(MovementBuilder m, float from = 0) => m.Show(Rigs.Body, (from, "open"));
    }

    /// <summary>How high each bar of a voice stands: the middle one is the highest.</summary>
    private static MovementBuilder Bars(this MovementBuilder m, string[] bars, Func<int, float, MotionKey[]> heights, float from = 0)
    {
        // Each step away from the middle takes 0.22 off, so the five heights are 0.56, 0.78, 1,
        // 0.78 and 0.56. The callback may use or ignore its height.
        foreach (var (i, bar) in bars.Index())
            m.Show(bar, (from, "bar")).ScaleY(bar, heights(i, 1 - (0.22f * Math.Abs(i - (SoundBars / 2)))));
        return m;
    }
}

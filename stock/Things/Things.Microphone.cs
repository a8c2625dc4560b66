/*
 * Builds two animated figures in code, a speaking button and a recording mark, each made once when
 * first asked for. A chain of builder calls sets up bones, then slots with their pictures, then
 * named animations that move bones and swap the pictures in slots. Swaps go by name, so a name
 * used in an animation must match the one given to the picture. The bounds are set after the
 * chain.
 */
namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>
    /// Four steps for each of the seven seconds; with the empty ring of step 0 this makes 29
    /// pictures.
    /// </summary>
    private const int RecordingSteps = 28;

    /// <summary>
    /// Lazy runs each factory once, even when several threads ask together, and keeps its result.
    /// </summary>
    private static readonly Lazy<SkeletonData> s_microphoneFigure = new(MakeMicrophoneFigure), s_recordingFigure = new(MakeRecordingFigure);

    /// <summary>The button into which a child speaks. It shows when to begin, that it listens and that it thinks.</summary>
    public static SkeletonData MicrophoneFigure => s_microphoneFigure.Value;

    /// <summary>The mark beside a recording: a red dot, and a ring that fills in the seven seconds that it takes.</summary>
    public static SkeletonData RecordingFigure => s_recordingFigure.Value;

    private static SkeletonData MakeMicrophoneFigure()
    {
        // The body slot holds three discs: answering swaps in the green one and error the orange
        // one. Processing hides the sign with null and shows the dots instead. The waves' slots
        // come before the body's.
        var builder = new SkeletonBuilder("microphone")
            .Bone("root", y: 110).Bone("wave1", "root").Bone("wave2", "root").Bone(Rigs.Body, "root").Bone("dots", Rigs.Body)
            .Slot(Rigs.Glow, Rigs.Body)
            .Slot("wave1", "wave1").Slot("wave2", "wave2")
            .Slot(Rigs.Body, Rigs.Body, Disc("button", Colors.Purple), Disc("good", Colors.Green), Disc("bad", Colors.Orange))
            .Slot("sign", Rigs.Body, MicrophoneSign())
            .Slot("dots", "dots")
            .Animation("idle_mic", 2, static m => m.Scale(Rigs.Body, (0, 1), (1, 1.03f), (2, 1)))
            .Animation("intro_mic", 0.6f, static m => m.Scale(Rigs.Body, (0, 1), (0.15f, 0.88f), (0.35f, 1.12f), (0.6f, 1)))
            .Animation("waiting", 1.6f, static m => SpreadWaves(m, 1.25f).Scale(Rigs.Body, (0, 1), (0.8f, 1.05f), (1.6f, 1)))
            .Animation("listening", 0.8f, static m => SpreadWaves(m, 1.6f).Scale(Rigs.Body, (0, 1.04f), (0.15f, 1.12f), (0.3f, 1.02f), (0.5f, 1.1f), (0.8f, 1.04f)))
            .Animation("processing", 1.2f, static m => m.Show("sign", (0, null)).Show("dots", (0, "dots")).MoveY("dots", (0, -8), (0.3f, 8), (0.6f, -8), (0.9f, 8), (1.2f, -8)))
            .Animation("answering", 1, static m => m.Show(Rigs.Body, (0, "good")).Stretch(Rigs.Body, (0, 1), (0.15f, 0.85f), (0.4f, 1.12f), (0.65f, 0.97f), (1, 1)))
            .Animation("complete_mic", 0.6f, static m => m.Scale(Rigs.Body, (0, 1.06f), (0.6f, 1)))
            .Animation("error", 0.9f, static m => m.Show(Rigs.Body, (0, "bad")).MoveX(Rigs.Body, (0, 0), (0.12f, 12), (0.28f, -12), (0.44f, 9), (0.6f, -5), (0.9f, 0)));
        // These only show when they have something to say.
        builder.Data.DefaultSkin.Set(Rigs.Glow, Rigs.Edge).Set("wave1", SoundWave(Colors.Purple)).Set("wave2", SoundWave(Colors.Purple)).Set("dots", BodyParts.Part("dots", 140, 40, new(0.5f, 0.5f), static p =>
        {
            for (var i = -1; i <= 1; i++)
                p.Fill(Shape.Circle(new(i * 40, 0), 13), Color.White);
        }));
        PropMoves.AddTo(builder, 220);
        // The root sits at y 110, so these bounds are centred on it and leave 10 around the
        // resting disc of radius 100. The waves of the listening animation reach about 166 from
        // the centre, beyond them.
        builder.Data.Bounds = new Rect(-110, 0, 220, 220);
        UnknownNames.Help(builder.Data);
        return builder.Data;
    }

    private static Attachment MicrophoneSign() => BodyParts.Part("mic", 120, 150, new(0.5f, 0.5f), static p =>
    {
        p.Fill(Craft.Box(0, 22, 44, 78, 22), Color.White);
        p.Stroke(Shape.Draw(static o => o.Move(-38, 18).Curve(-38, -36, 0, -36).Curve(38, -36, 38, 18)), Color.White, 10);
        p.Stroke(Shape.Draw(static o => o.Move(0, -36).Line(0, -56).Line(-22, -56).Line(22, -56)), Color.White, 10);
    });

    private static Attachment Disc(string name, Color color) => BodyParts.Part(name, 230, 230, new(0.5f, 0.5f), p =>
    {
        p.Lift(Shape.Circle(100), 10);
        p.Solid(Shape.Circle(100), color, 12);
    });

    /// <summary>
    /// At scale 0.95 its radius is about 99, just within the resting disc. In SpreadWaves the
    /// second wave begins half grown, fades out by half time, jumps back to 0.95 within a
    /// thousandth of the length and ends as it began, so the loop has no seam. For a size of 1.6 it
    /// grows from 1.275 to 1.6, then from 0.95 to 1.275.
    /// </summary>
    private static Attachment SoundWave(Color color) => BodyParts.Part("wave", 230, 230, new(0.5f, 0.5f), p => p.Fill(Shape.Circle(104), color.WithAlpha(0.3f)));

    /// <summary>Two rings, one half a pass behind the other.</summary>
    private static MovementBuilder SpreadWaves(MovementBuilder m, float size) => m.Show("wave1", (0, "wave")).Show("wave2", (0, "wave"))
        .Scale("wave1", (0, 0.95f, Ease.Linear), (m.Length, size)).Fade("wave1", (0, 1, Ease.Linear), (m.Length, 0))
        .Scale("wave2", (0, (0.95f + size) / 2, Ease.Linear), (m.Length * 0.499f, size, Ease.Linear), (m.Length * 0.5f, 0.95f, Ease.Linear), (m.Length, (0.95f + size) / 2))
        .Fade("wave2", (0, 0.5f, Ease.Linear), (m.Length * 0.499f, 0, Ease.Linear), (m.Length * 0.5f, 1, Ease.Linear), (m.Length, 0.5f));

    private static SkeletonData MakeRecordingFigure()
    {
        const float Seconds = 7;
        // Ring picture n is shown at n * 7 / 28 seconds, so picture 4 comes at 1 second and
        // picture 28 at the very end. The dot gets 15 keys half a second apart, even ones at full
        // size and odd ones at 0.78, so it begins and ends at full size.
        var builder = new SkeletonBuilder("recording")
            .Bone("root", y: 80).Bone("dot", "root")
            .Slot("ring", "root", [.. Enumerable.Range(0, RecordingSteps + 1).Select(static step => BodyParts.Part($"{step}", 170, 170, new(0.5f, 0.5f), p =>
            {
                p.Fill(Shape.Circle(78), Color.White);
                p.Stroke(Shape.Circle(62), Colors.Steel.Lighter(0.5f), 16);
                // Step 0 has no arc. The box of 124 is twice the ring's radius of 62, so the red
                // lies exactly on the grey. 359.9 keeps even step 28 short of a full turn; step 7
                // spans about 90 degrees.
                if (step > 0)
                    p.Stroke(Shape.Draw(o => o.Arc(Rect.Around(Vector2.Zero, new(124, 124)), 90, -359.9f * step / RecordingSteps)), Colors.Red, 16);
            }))])
            .Slot("dot", "dot", BodyParts.Part("dot", 80, 80, new(0.5f, 0.5f), static p => p.Fill(Shape.Circle(32), Colors.Red)))
            .Animation("idle", 1, static m => m.Scale("dot", (0, 1), (1, 1)))
            .Animation("default00", 1, static m => m.Scale("dot", (0, 1), (1, 1)))
            .Animation("animation", Seconds, static m => m
                .Show("ring", [.. Enumerable.Range(0, RecordingSteps + 1).Select(static step => (step * Seconds / RecordingSteps, (string?)$"{step}"))])
                .Scale("dot", [.. Enumerable.Range(0, 15).Select(static i => new MotionKey(i * Seconds / 14, i % 2 == 0 ? 1 : 0.78f))]));
        builder.Data.Bounds = new Rect(-80, 0, 160, 160);
        UnknownNames.Help(builder.Data);
        return builder.Data;
    }
}

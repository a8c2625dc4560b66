namespace Tovana.Contents.Math.MM642.Scripts;

/// <summary>Friends stand at a tape, and a line from their heads tells how tall they are.</summary>
public sealed class MM642_TapeStage : MM642_MeasuringStage
{
    private const float LineSeconds = 0.5f, SignHeight = 58, RunSeconds = 2;

    private readonly List<LevelLine> _lines = [];

    /// <summary>How far the tape runs out.</summary>
    public int reach;

    /// <summary>Their heads.</summary>
    protected override float Focus => 120;

    protected override string WhyNotThere(Drop drop) => drop.Place is null ? "" : MM642_SoundKey.OtherSide;

    protected override void Offer(MM642_DragObject thing)
    {
        thing.Node.Find<SkeletonRenderer>()!.State.PlayOnce("greeting");
        if (thing != dragObjects[0])
            return;
        SoundLoader.PlaySfxFromKey(MM642_SoundKey.MM413_pluck_4);
        ruler.RunTo(reach, RunSeconds).Forget();
    }

    protected override async Task Measure(MM642_DragObject thing)
    {
        var (top, x) = (ruler.At(thing.cm), thing.Node.Position.X);
        var line = LevelLine.Add(Node, Colors.Red, order: 30);
        _lines.Add(line);
        SoundLoader.PlaySfxFromKey(MM642_SoundKey.MM413_pluck_4);
        // It ends before the numbers, which are to be read.
        var end = x < top.X ? top.X - ruler.Look.Width : top.X;
        await line.Draw(new(MathF.Min(x, end), top.Y), MathF.Abs(x - end), LineSeconds, Visit);
        line.Tell(Measures.Length(thing.cm), new(x + (x < top.X ? -90 : 90), top.Y + SignHeight));
        SoundLoader.PlaySfxFromKey(MM642_SoundKey.c0561_heart_03);
        correct.PlayOnce(top);
        await Say(thing.answer);
        await StepBack();
    }

    protected override async Task Finish()
    {
        await Explain(closing, [.. ByLength.Select(static friend => friend.Node)]);
        // Whoever hops is no longer as tall as the line says.
        _lines.ForEach(static line => line.Clear());
        foreach (var friend in dragObjects)
            friend.Node.Find<SkeletonRenderer>()!.State.Set(0, "clear", loop: true);
        await Pause(1);
    }
}

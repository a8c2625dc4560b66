namespace Tovana.Contents.Math.MM617.Scripts;

/// <summary>Looks back at what was weighed: which is heavier, and at the end, which is the heaviest?</summary>
public sealed class MM617_Subtro : StageBase
{
    private const float UntilNext = 1.4f, GladSeconds = 2.8f;

    public MM617_Comparison[] comparisons = [];
    public SkeletonRenderer friend = null!;
    public ParticleSystem particle = null!;

    /// <summary>The keys of the last lines, if there are some, and what each is about.</summary>
    public (string Line, Node Thing)[] closing = [];

    protected override async Task Run()
    {
        foreach (var thing in comparisons.SelectMany(static comparison => new[] { comparison.left, comparison.right }))
            WhenTouched(thing, _ =>
            {
                SoundLoader.PlaySfxFromKey(MM617_SoundKey.Appear);
                thing.Pulse(1.1f, 1, 2);
            });
        await Pause(0.5f);
        foreach (var comparison in comparisons)
        {
            if (!comparison.scales.Node.IsSwitchedOn)
                await comparison.scales.Node.PopUp().Finished(Visit);
            await comparison.Lay(SoundLoader.PlayFromKey(comparison.counts), Visit);
            await Explain(comparison.result, comparison.right);
        }
        friend.State.Set(0, "clear", loop: true);
        foreach (var (line, thing) in closing)
        {
            await Explain(line, thing);
            await Pause(UntilNext);
        }
        if (closing.Length == 0)
        {
            SoundLoader.PlaySfxFromKey(MM617_SoundKey.mn401_02_stageclear);
            particle.PlayOnce(comparisons[^1].right.Position);
            await Pause(GladSeconds);
        }
        CompleteStage();
    }

    /// <summary>Each balance comes when it is spoken of.</summary>
    protected override void OnCreate()
    {
        foreach (var later in comparisons.Skip(1))
            later.scales.Node.IsSwitchedOn = false;
    }
}

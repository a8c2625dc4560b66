namespace Tovana.Contents.Math.MM617.Scripts;

/// <summary>Looks back at what was weighed: which is heavier, and at the end, which is the heaviest?</summary>
public sealed class MM617_Subtro : StageBase
{
    public MM617_Comparison[] comparisons = [];
    public SkeletonRenderer friend = null!;
    public ParticleSystem particle = null!;

    /// <summary>The key of a last line, and the things that it is about.</summary>
    public string closing = "";
    public Node[] winners = [];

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
            {
                SoundLoader.PlaySfxFromKey(MM617_SoundKey.Appear);
                await comparison.scales.Node.PopUp().Finished(Visit);
            }
            await comparison.Lay(SoundLoader.PlayFromKey(comparison.counts), Visit);
            particle.PlayOnce(comparison.right.Position);
            await Explain(comparison.result, comparison.right);
        }
        friend.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(MM617_SoundKey.mn401_02_stageclear);
        if (closing.Length > 0)
            await Explain(closing, winners);
        await Pause(1.2f);
        CompleteStage();
    }

    /// <summary>Each balance comes when it is spoken of.</summary>
    protected override void OnCreate()
    {
        foreach (var later in comparisons.Skip(1))
            later.scales.Node.IsSwitchedOn = false;
    }
}

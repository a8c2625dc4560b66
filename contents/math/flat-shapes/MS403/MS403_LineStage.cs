namespace Tovana.Contents.Math.MS403;

/// <summary>The line that the child paints becomes a thing, which falls into its place.</summary>
public abstract class MS403_LineStage : ULVITraceStageBase
{
    private const float BurstSeconds = 0.6f, FadeSeconds = 0.3f, Fall = 40, FallSeconds = 1;

    /// <summary>What is drawn stays, however often the child lets go.</summary>
    protected MS403_LineStage() => useCancel = false;

    /// <summary>What the line becomes. It belongs where it lies at first.</summary>
    protected abstract Node Thing { get; }

    protected override void OnCreate()
    {
        base.OnCreate();
        Thing.IsSwitchedOn = false;
        Thing.LocalPosition += new Vector3(0, Fall, 0);
    }

    /// <summary>The thing comes in place of the line, while somebody speaks of it.</summary>
    protected async Task Change(string line)
    {
        Burst(Thing);
        await Pause(BurstSeconds);
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.c0262_07_bigdown);
        SoundLoader.PlayFromKey(line);
        traceInput.Node.ExFadeActive(false, FadeSeconds);
        Thing.ExFadeActive(true, FadeSeconds);
    }

    protected Task Land() => Thing.MoveBy(new(0, -Fall), FallSeconds).Finished(Visit);
}

namespace Tovana.Contents.Coding.C0264;

/// <summary>A stage in which the baker stands behind the table, and sees all that the child does.</summary>
public abstract class BakerStage : CustomShareDataStage<C0264_ShareData>
{
    private const int TimesUntilTask = 3;
    private const float SecondsApart = 0.5f;

    /// <summary>The baker, with a bubble for what she misses.</summary>
    public VisualGuideObject baker = null!;

    private double _clapsUntil;

    protected SkeletonRenderer mini => baker.figure;

    /// <summary>What she shows to whoever waits: the first thing that isn't done yet. Null where there is no such thing.</summary>
    protected virtual Picture? Missing => null;

    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (Missing is { } missing && !baker.bubble.IsSwitchedOn)
            ShowUntilTouched(missing).Forget();
        return base.OnNoReactionGuideStart(token);
    }

    /// <summary>Whoever has carried nothing yet sees it over and over, and hears the task again in between.</summary>
    protected async Task ShowOverAndOver(CancellationToken token)
    {
        while (true)
        {
            for (var i = 0; i < TimesUntilTask; i++)
            {
                await ShowOnce(token);
                await Wait.Seconds(SecondsApart, token);
            }
            await OnNoReactionGuideStart(token);
        }
    }

    /// <summary>How one thing is brought to its place.</summary>
    protected virtual Task ShowOnce(CancellationToken token) => ShowNextMove(token);

    /// <summary>One hears it as long as it lasts, and not twice at once.</summary>
    protected void Clap()
    {
        mini.State.PlayOnce("clap");
        if (Game.Clock.Time >= _clapsUntil)
            _clapsUntil = Game.Clock.Time + SoundLoader.PlaySfxFromKey(C0264_SoundKey.lm601_04_clap_01);
    }

    /// <summary>She tells something, and smiles.</summary>
    protected Task Tell(string line)
    {
        mini.State.PlayOnce("happy");
        return Say(line);
    }

    private async Task ShowUntilTouched(Picture missing)
    {
        var uses = Interact!.Uses;
        baker.Ask(missing);
        await Wait.While(() => Interact.Uses == uses, Visit);
        baker.Hush();
    }
}

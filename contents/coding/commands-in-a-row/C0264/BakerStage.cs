namespace Tovana.Contents.Coding.C0264;

/// <summary>A stage in which the baker stands behind the table, and sees all that the child does.</summary>
public abstract class BakerStage : CustomShareDataStage<C0264_ShareData>
{
    /// <summary>The baker.</summary>
    public SkeletonRenderer mini = null!;

    private double _clapsUntil;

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
}

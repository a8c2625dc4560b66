namespace Tovana.Contents.Math.MS405.Scripts;

/// <summary>Only to watch: Bimo lets toys go on a slope.</summary>
public sealed class MS405_SlopeStage : StageBase
{
    public SkeletonRenderer bimo = null!;

    /// <summary>How the slope leans, in degrees.</summary>
    public float lean;

    /// <summary>Each toy with the place where it is let go, and the key of what is said of it.</summary>
    public (SolidPose Toy, Vector2 At, string Line)[] toys = [];

    protected override async Task Run()
    {
        bimo.State.PlayOnce("greeting");
        await Say(MS405_SoundKey.Slope);
        foreach (var (toy, at, line) in toys)
        {
            bimo.State.PlayOnce("push");
            SoundLoader.PlaySfxFromKey(MS405_SoundKey.c0462_10_drop);
            var solid = FallingSolid.Add(Node, toy, at, order: 20);
            solid.Piece.Enabled = false;
            solid.Fall(lean);
            await Pause(0.4f);
            if (line == toys[^1].Line)
                Node.Effect(Particles.Confetti, order: 50).PlayOnce();
            await Say(line);
        }
        bimo.State.PlayOnce("clap");
        await Pause(0.8f);
        CompleteStage();
    }
}

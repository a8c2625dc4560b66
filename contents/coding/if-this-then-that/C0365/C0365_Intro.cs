namespace Tovana.Contents.Coding.C0365;

/// <summary>The submarine rocks on the waves. The child touches it, and it dives.</summary>
public sealed class C0365_Intro : OpeningStage
{
    private const float Deep = 260, Away = 1200, LeanDegrees = -14, LeanSeconds = 0.8f, DiveSeconds = 2.6f;

    /// <summary>The boat from which Vezez looks on.</summary>
    public SkeletonRenderer boat = null!;

    public Passenger vezez = null!;
    public Submarine submarine = null!;

    protected override Node Starter => submarine.Node;

    protected override async Task Run()
    {
        await Ask(C0365_SoundKey.kr_c0365_po_01);
        SoundLoader.PlaySfxFromKey(C0365_SoundKey.IntroPawnDive);
        Node.Effect(Particles.Splash).PlayOnce(submarine.Node.Position);
        vezez.State.Set(0, "greeting", loop: true);
        submarine.Node.TurnLocalTo(LeanDegrees, LeanSeconds);
        await submarine.Go(new(Away, -Deep), DiveSeconds).Ease(Ease.InQuad).Finished(Visit);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        boat.Node.Name = "boat";
        submarine.Node.Name = "diving boat";
        submarine.Node.Area(new(300, 200), new(0, 80));
        base.OnCreate();
    }
}

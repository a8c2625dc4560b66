namespace Tovana.Contents.Coding.C0365;

/// <summary>The submarine rocks on the waves, and then it dives.</summary>
public sealed class C0365_Intro : StageBase
{
    private const float Deep = 260, Away = 1200, LeanDegrees = -14, LeanSeconds = 0.8f, DiveSeconds = 2.6f;

    /// <summary>He looks on from a boat.</summary>
    public Passenger vezez = null!;
    public Submarine submarine = null!;

    protected override async Task Run()
    {
        await Say(C0365_SoundKey.kr_c0365_po_01);
        SoundLoader.PlaySfxFromKey(C0365_SoundKey.IntroPawnDive);
        Node.Effect(Particles.Splash).PlayOnce(submarine.Node.Position);
        vezez.State.Set(0, "greeting", loop: true);
        submarine.Node.TurnLocalTo(LeanDegrees, LeanSeconds);
        await submarine.Go(new(Away, -Deep), DiveSeconds).Ease(Ease.InQuad).Finished(Visit);
        CompleteStage();
    }
}

/*
 * Walks Vovev in, lets him greet, seats him on the sofa and ends the stage after his last words.
 * The scene must have set both vovev and sofa before Run.
 */
namespace Tovana.Contents.Coding.C1161;

/// <summary>Vovev welcomes everybody, and sits down to watch.</summary>
public sealed class C1161_IntroController : StageBase
{
    private const float SitHeight = 60, HopSeconds = 0.5f, ComeSeconds = 4;

    /// <summary>Who decides.</summary>
    public SkeletonRenderer vovev = null!;

    public Node sofa = null!;

    protected override async Task Run()
    {
        await vovev.Go(new(-260, vovev.Node.Position.Y, 0), Gait.Walk, Visit, ComeSeconds);
        // Not awaited, so he waves while he speaks.
        vovev.State.PlayOnce("greeting");
        await Say(C1161_SoundKey.kr_c1161_pk_01);
        await SitDown();
        await Say(C1161_SoundKey.kr_c1161_pk_02);
        CompleteStage();
    }

    private async Task SitDown()
    {
        // He stops a little left of the sofa's middle and still on the floor; the hop then lifts
        // him by SitHeight, from -400 to -340.
        await vovev.Go(new(sofa.Position.X - 30, vovev.Node.Position.Y, 0), Gait.Run, Visit);
        SoundLoader.PlaySfxFromKey(C1161_SoundKey.c0263_05_jump);
        await vovev.Node.JumpTo(vovev.Node.Position + new Vector3(0, SitHeight, 0), SitHeight, HopSeconds).Finished(Visit);
        vovev.State.Set(0, "sit", loop: true);
        SoundLoader.PlaySfxFromKey(C1161_SoundKey.pokySofa);
    }
}

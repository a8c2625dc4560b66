/*
 * Plays a fixed scene from top to bottom in Run: the car arrives and opens, vezez speaks, the
 * passenger hops in, and the car leaves. Awaited steps hold up the scene, while tweens that aren't
 * awaited run beside what follows. The figures and stop must be set before Run reads them.
 */
namespace Tovana.Contents.Coding.C1263;

/// <summary>The robot car comes, opens its door, and Vezez tells what it can do. Then it does it: somebody gets in, and off they go.</summary>
public sealed class C1263_LectureIntroStage : StageBase
{
    private const float ComeSeconds = 3.7f, DriveSeconds = 1.6f, OpenSeconds = 0.8f, LookSeconds = 1, RestSeconds = 0.5f, HopSeconds = 0.45f, HopHeight = 160, Inside = 0.4f, Away = 2000, Approach = -1400;

    public SkeletonRenderer kerry = null!, vezez = null!;

    /// <summary>Who waits beside the road.</summary>
    public SkeletonRenderer passenger = null!;

    /// <summary>Where the car stops.</summary>
    public float stop;

    protected override async Task Run()
    {
        kerry.State.Set(0, "move", loop: true);
        SoundLoader.PlaySfxFromKey(C1263_SoundKey.c1263_elecar1);
        // Camera and car share time and easing, so a car that was placed at stop keeps its place
        // in view while the scenery slides by.
        Game.Screen.MainCamera!.Node.MoveTo(Vector3.Zero, ComeSeconds).From(new(Approach, 0, 0)).Ease(Ease.OutSine);
        await kerry.Node.MoveXTo(stop, ComeSeconds).From(kerry.Node.Position.X + Approach).Ease(Ease.OutSine).Finished(Visit);
        SoundLoader.PlaySfxFromKey(C1263_SoundKey.mm608_robotsuccess_3);
        kerry.State.PlayOnce("open", "opened");
        await Pause(OpenSeconds);
        Node.Effect(Particles.Twinkle, order: 60).PlayOnce(kerry.Node.Position + new Vector3(0, 200, 0));
        await Pause(LookSeconds);
        vezez.State.Set(0, "talk", loop: true);
        await Say(C1263_SoundKey.kr_c1263_pc_03);
        vezez.State.Set(0, "idle", loop: true);
        await Pause(RestSeconds);
        // Not awaited: it takes the same 0.45 seconds as the jump, so the passenger lands at 0.4
        // of its size and can vanish there.
        passenger.Node.ScaleTo(passenger.Node.LocalScale * Inside, HopSeconds);
        await passenger.Node.JumpTo(kerry.Node.Position, HopHeight, HopSeconds).Finished(Visit);
        passenger.Node.IsSwitchedOn = false;
        await Pause(LookSeconds - HopSeconds);
        vezez.State.Set(0, "talk", loop: true);
        await Say(C1263_SoundKey.kr_c1263_pc_04);
        vezez.State.Set(0, "greeting", loop: true);
        kerry.State.Set(0, "move", loop: true);
        // Not awaited either, so the stage completes while the car is still driving off.
        kerry.Node.MoveXTo(Away, DriveSeconds).Ease(Ease.InSine);
        CompleteStage();
    }
}

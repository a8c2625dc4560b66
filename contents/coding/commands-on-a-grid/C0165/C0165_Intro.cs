namespace Tovana.Contents.Coding.C0165;

/// <summary>Bimo shows his album, which is still empty, and his young dinosaur.</summary>
public sealed class C0165_Intro : StageBase
{
    private const float LookSeconds = 1, AppearSeconds = 0.6f, RestSeconds = 0.5f, GoSeconds = 0.25f;

    /// <summary>Bimo, and who comes to him.</summary>
    private static readonly CameraStop s_near = new(new(-60, -60), 480, Seconds: GoSeconds);

    public SkeletonRenderer bimo = null!, dinosaur = null!;

    /// <summary>With the album.</summary>
    public Node desk = null!;

    /// <summary>Where the dinosaur stops.</summary>
    public Vector3 besideBimo;

    protected override void OnCreate()
    {
        base.OnCreate();
        desk.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(C0165_SoundKey.AlbumAppears);
        await desk.PopUp(AppearSeconds).Finished(Visit);
        bimo.State.Set(0, "talk", loop: true);
        await Say(C0165_SoundKey.kr_c0165_bi_01);
        await Pause(RestSeconds);
        desk.ExFadeActive(false, GoSeconds);
        Game.Screen.MainCamera!.GoTo(s_near);
        await Pause(LookSeconds);
        bimo.State.Set(0, "smile", loop: true);
        var introduction = Say(C0165_SoundKey.kr_c0165_bi_02);
        await dinosaur.Go(besideBimo, Gait.Run, Visit);
        dinosaur.State.Set(0, "greeting", loop: true);
        await introduction;
        Game.Screen.MainCamera!.GoTo(new(default));
        CompleteStage();
    }
}

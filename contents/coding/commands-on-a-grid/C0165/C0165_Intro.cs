namespace Tovana.Contents.Coding.C0165;

/// <summary>Bimo shows his young dinosaur, and the album that is still empty.</summary>
public sealed class C0165_Intro : StageBase
{
    private const float AppearSeconds = 0.6f;

    /// <summary>Bimo and his album.</summary>
    private static readonly CameraStop s_near = new(new(-60, -60), 480);

    public SkeletonRenderer bimo = null!, dinosaur = null!;

    /// <summary>With the album.</summary>
    public Node desk = null!;

    /// <summary>Where the dinosaur stops.</summary>
    public Vector3 besideBimo;

    public C0165_Intro() => hasStar = false;

    protected override void OnCreate()
    {
        base.OnCreate();
        desk.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        bimo.State.Set(0, "talk", loop: true);
        await Task.WhenAll(Say(C0165_SoundKey.kr_c0165_bi_01), dinosaur.Go(besideBimo, Gait.Run, Visit));
        dinosaur.State.Set(0, "greeting", loop: true);
        SoundLoader.PlaySfxFromKey(C0165_SoundKey.AlbumAppears);
        desk.PopUp(AppearSeconds);
        bimo.State.Set(0, "talk", loop: true);
        Game.Screen.MainCamera!.GoTo(s_near);
        await Say(C0165_SoundKey.kr_c0165_bi_02);
        Game.Screen.MainCamera!.GoTo(new(default));
        CompleteStage();
    }
}

namespace Tovana.Contents.Coding.C0165;

/// <summary>The album is full, and Bimo claps.</summary>
public sealed class C0165_Outro : StageBase
{
    private const float LookSeconds = 1, ClapSeconds = 2;

    public SkeletonRenderer bimo = null!;

    /// <summary>With the album.</summary>
    public Node desk = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        desk.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        bimo.State.Set(0, "smile", loop: true);
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(C0165_SoundKey.AlbumAppears);
        desk.PopUp();
        await Pause(LookSeconds);
        bimo.State.Set(0, "talk", loop: true);
        await Say(C0165_SoundKey.kr_c0165_bi_03);
        bimo.State.Set(0, "smile", loop: true);
        await Pause(LookSeconds);
        bimo.State.Set(0, "clap", loop: true);
        await Pause(ClapSeconds);
        CompleteStage();
    }
}

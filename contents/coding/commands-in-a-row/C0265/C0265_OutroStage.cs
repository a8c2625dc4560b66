namespace Tovana.Contents.Coding.C0265;

/// <summary>The cakes come to the party.</summary>
public sealed class C0265_OutroStage : StageBase
{
    private const float MusicSeconds = 0.5f, DriveSeconds = 4;

    /// <summary>The cook with the cakes, on the way to the middle.</summary>
    public Node root = null!;

    public SkeletonRenderer mini = null!;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(C0265_SoundKey.c0265_outro_02, MusicSeconds);
        await Pause(1);
        mini.State.Set(0, "walk", loop: true);
        await root.MoveLocalXTo(0, DriveSeconds).Finished(Visit);
        mini.State.Set(0, "jump", loop: true);
        await Say(C0265_SoundKey.NarOutro);
        CompleteStage();
    }
}

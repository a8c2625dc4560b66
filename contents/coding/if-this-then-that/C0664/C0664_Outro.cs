namespace Tovana.Contents.Coding.C0664;

/// <summary>At night the whole tower shines.</summary>
public sealed class C0664_Outro : StageBase
{
    private const float ZoomSeconds = 3, FireworkSeconds = 3;

    /// <summary>The drone.</summary>
    public SkeletonRenderer pawn = null!;

    public SkeletonRenderer guideCharacter = null!;

    public ParticleSystem firework = null!;

    /// <summary>The height of the highest window.</summary>
    public float top;

    protected override async Task Run()
    {
        var camera = Game.Screen.MainCamera!;
        await Pause(1);
        SoundLoader.PlayFromKey(C0664_SoundKey.OutroLectureClear);
        pawn.State.Set(0, "clear", loop: true);
        firework.Play();
        await Pause(FireworkSeconds);
        pawn.Node.MoveBy(new(0, top), ZoomSeconds).Ease(Ease.InOutQuad);
        await camera.GoTo(C0664_Intro.Whole(top, ZoomSeconds)).Finished(Visit).Heard(C0664_SoundKey.PawnMoveUp);
        await Say(C0664_SoundKey.kr_c0664_po_11);
        guideCharacter.State.Set(0, "clap", loop: true);
        SoundLoader.PlayFromKey(C0664_SoundKey.OutroVezezLectureClear);
        await Pause(1);
        CompleteStage();
    }
}

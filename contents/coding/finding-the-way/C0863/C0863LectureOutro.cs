namespace Tovana.Contents.Coding.C0863;

/// <summary>The three best dogs stand on their places, and the friend has brought the cup.</summary>
public sealed class C0863LectureOutro : StageBase
{
    private const float ClearSeconds = 3;

    public List<SkeletonRenderer> dogs = [];
    public SkeletonRenderer guide = null!;

    protected override async Task Run()
    {
        SoundLoader.PlaySfxFromKey(C0863_SoundKey.C0863Noise2Nd);
        await Say(C0863_SoundKey.C0863AnnouncerOutro);
        guide.State.Set(0, "talk", loop: true);
        await Say(C0863_SoundKey.NarLectureClear1St);
        foreach (var one in dogs.Append(guide))
            one.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(C0863_SoundKey.C0863GuideClap);
        SoundLoader.PlaySfxFromKey(C0863_SoundKey.C0863PawnBark);
        Node.Effect(Particles.Confetti, at: new(0, 400)).PlayOnce();
        await Pause(ClearSeconds);
        CompleteStage();
    }
}

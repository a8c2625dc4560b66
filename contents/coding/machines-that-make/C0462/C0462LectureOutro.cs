namespace Tovana.Contents.Coding.C0462;

/// <summary>The harvest is on the farm, and somebody is happy about it.</summary>
public sealed class C0462LectureOutro : StageBase
{
    private const float GoodbyeSeconds = 1.5f;

    public SkeletonRenderer guideObject = null!, driver = null!;

    protected override async Task Run()
    {
        driver.State.Set(0, "cheer", loop: true);
        await Say(C0462_SoundKey.NarLectureClear1St);
        guideObject.State.Set(0, "dance", loop: true);
        await Pause(GoodbyeSeconds);
        CompleteStage();
    }
}

namespace Tovana.Contents.Coding.C0863;

/// <summary>The dog warms up before all people; then the announcer says who it is.</summary>
public sealed class C0863LectureIntro : StageBase
{
    private const float FirstSeconds = 3;

    /// <summary>The two pictures of the beginning.</summary>
    public Node scene1St = null!, scene2Nd = null!;

    public SkeletonRenderer runner = null!, dog = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        scene2Nd.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        SoundLoader.PlaySfxFromKey(C0863_SoundKey.C0863Noise1St);
        runner.State.Set(0, "run", loop: true);
        await runner.Node.MoveBy(new(2300, 0), FirstSeconds).Ease(Ease.Linear).Finished(Visit);
        (scene1St.IsSwitchedOn, scene2Nd.IsSwitchedOn) = (false, true);
        dog.State.Set(0, "greeting", loop: true);
        await Say(C0863_SoundKey.C0863AnnouncerIntro);
        CompleteStage();
    }
}

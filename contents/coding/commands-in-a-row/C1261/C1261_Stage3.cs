namespace Tovana.Contents.Coding.C1261;

/// <summary>Why the child knows dogs and the robot doesn't: it has seen only one. Then it sees many.</summary>
public sealed class C1261_Stage3 : StageBase
{
    private const float BeginSeconds = 1.5f, LookSeconds = 1, MoveSeconds = 1, FarAway = 1200;

    public SkeletonRenderer kid = null!, robot = null!;

    /// <summary>Each of them with a board.</summary>
    public Node kidsSide = null!, robotsSide = null!;

    /// <summary>What each of them has seen: the child's photos lie around it.</summary>
    public IReadOnlyList<Node> kidsPhotos = [], robotsPhotos = [];

    protected override void OnCreate()
    {
        foreach (var photo in kidsPhotos.Concat(robotsPhotos))
            photo.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        await Pause(BeginSeconds);
        kid.State.Set(0, "happy", loop: true);
        SoundLoader.PlaySfxFromKey(C1261_SoundKey.c0262_01_waterpop);
        await Show(kidsPhotos, C1261_SoundKey.kr_c1261_pc_09);
        await Pause(LookSeconds);
        robot.State.Set(0, "wrong", loop: true);
        SoundLoader.PlaySfxFromKey(C1261_SoundKey.c0262_01_waterpop);
        await Show([robotsPhotos[0]], C1261_SoundKey.kr_c1261_pc_10);
        await Pause(LookSeconds);
        await MoveToRobot();
        robot.State.Set(0, "curious", loop: true);
        var shown = Show(robotsPhotos, C1261_SoundKey.kr_c1261_pc_11);
        // The more it sees, the more it likes it.
        await Wait.Until(() => robotsPhotos[robotsPhotos.Count / 2].IsSwitchedOn, Visit);
        robot.State.Set(0, "smile", loop: true);
        await shown;
        robot.State.Set(0, "clap", loop: true);
        await Say(C1261_SoundKey.kr_c1261_pc_12);
        await Pause(LookSeconds);
        CompleteStage();
    }

    /// <summary>Now it's all about the robot, which begins anew.</summary>
    private async Task MoveToRobot()
    {
        SoundLoader.PlaySfxFromKey(C1261_SoundKey.c0262_03_whoosh02);
        robotsPhotos[0].ExFadeActive(false, MoveSeconds);
        kidsSide.MoveBy(new(-FarAway, 0), MoveSeconds);
        await robotsSide.MoveBy(new(-robot.Node.LocalPosition.X, 0), MoveSeconds).Finished(Visit);
    }

    /// <summary>They appear one by one, spread over the line that tells of them.</summary>
    private async Task Show(IReadOnlyList<Node> photos, string line)
    {
        var seconds = SoundLoader.PlayFromKey(line);
        foreach (var photo in photos)
        {
            photo.IsSwitchedOn = true;
            photo.PopUp();
            await Pause(seconds / photos.Count);
        }
    }
}

namespace Tovana.Contents.Coding.C1062;

/// <summary>The dwarf shows what he has made of all the ore, and crowns his robot.</summary>
public sealed class C1062_LectureOutroStage : StageBase
{
    private const float CrownHeight = 130, FlySeconds = 0.8f, DanceSeconds = 2.2f;

    public SkeletonRenderer dwarf = null!, robot = null!;

    /// <summary>The crown is the last one.</summary>
    public IReadOnlyList<Node> products = [];

    protected override async Task Run()
    {
        dwarf.State.Set(0, "talk", loop: true);
        await Explain(C1062_SoundKey.kr_c_male_24, products);
        var crown = products[^1];
        await crown.JumpTo(robot.Bone("head").Position + new Vector3(0, 2 * CrownHeight, 0), CrownHeight, FlySeconds).Finished(Visit);
        crown.IsSwitchedOn = false;
        robot.Wear(crown.Get<SpriteRenderer>()!.Sprite!.Picture!, CrownHeight);
        Node.Effect(Particles.Confetti).PlayOnce(new(0, -540, 0));
        robot.State.Set(0, "dance", loop: true);
        dwarf.State.Set(0, "clear", loop: true);
        await Pause(DanceSeconds);
        CompleteStage();
    }
}

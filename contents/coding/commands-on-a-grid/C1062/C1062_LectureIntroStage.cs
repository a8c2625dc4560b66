namespace Tovana.Contents.Coding.C1062;

/// <summary>It is much too hot for the dwarf. His robot doesn't mind, and hops over the lava.</summary>
public sealed class C1062_LectureIntroStage : StageBase
{
    private const float HopSeconds = 0.5f, HopHeight = 130, OutOfSight = 1250;

    public SkeletonRenderer dwarf = null!, robot = null!;
    public ParticleSystem bubbles = null!;

    /// <summary>The middles of those that lie in the lava.</summary>
    public IReadOnlyList<Vector3> stones = [];

    protected override async Task Run()
    {
        bubbles.Play();
        SoundLoader.PlaySfxFromKey(C1062_SoundKey.Seethes);
        dwarf.State.Set(0, "stagger", loop: true);
        robot.State.Set(0, "greeting", loop: true);
        await Say(C1062_SoundKey.kr_c_male_23);
        dwarf.State.Set(0, "cheer", loop: true);
        foreach (var place in stones.Append(new(OutOfSight, stones[0].Y, 0)))
        {
            robot.State.Set(0, "jump");
            await robot.Node.JumpTo(place, HopHeight, HopSeconds).Finished(Visit);
        }
        CompleteStage();
    }
}

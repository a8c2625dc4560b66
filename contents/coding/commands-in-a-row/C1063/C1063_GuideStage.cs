namespace Tovana.Contents.Coding.C1063;

/// <summary>The robot makes the first hammer and the first spear: so the child sees what each of them needs.</summary>
public sealed class C1063_GuideStage : StageBase
{
    private const float LookSeconds = 1, ShineSeconds = 1.5f;

    public SkeletonRenderer dwarf = null!;
    public C1063_Robot robot = null!;
    public C1063_Weapon hammer = null!, spear = null!;

    protected override void OnCreate() => spear.Node.IsSwitchedOn = false;

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        dwarf.State.Set(0, "talk", loop: true);
        await Say(C1063_SoundKey.Welcome);
        await Say(C1063_SoundKey.kr_c_male_15);
        dwarf.State.Set(0, "idle", loop: true);
        await Task.WhenAll(robot.Forge(hammer, Visit), Say(C1063_SoundKey.kr_c_male_17));
        await Pause(LookSeconds);
        hammer.Node.IsSwitchedOn = false;
        spear.Node.PopUp();
        dwarf.State.Set(0, "talk", loop: true);
        await Say(C1063_SoundKey.kr_c_male_18);
        dwarf.State.Set(0, "idle", loop: true);
        await Task.WhenAll(robot.Grind(spear, Visit), Say(C1063_SoundKey.kr_c_male_16));
        dwarf.State.Set(0, "clear", loop: true);
        await Pause(ShineSeconds);
        CompleteStage();
    }
}

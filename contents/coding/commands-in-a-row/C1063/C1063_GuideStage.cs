namespace Tovana.Contents.Coding.C1063;

/// <summary>The first hammer and the first spear are made as soon as the child touches them: so it sees what each of them needs.</summary>
public sealed class C1063_GuideStage : StageBase
{
    private const float LookSeconds = 0.8f;

    public SkeletonRenderer dwarf = null!;
    public C1063_Robot robot = null!;
    public C1063_Weapon hammer = null!, spear = null!;

    public C1063_GuideStage() => hasStar = false;

    protected override void OnCreate()
    {
        foreach (var weapon in new[] { hammer, spear })
            weapon.Node.Area(new(220, 260), new(0, 100));
        spear.Node.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        await Say(C1063_SoundKey.Welcome);
        await Ask(hammer, C1063_SoundKey.kr_c_male_15);
        await Task.WhenAll(robot.Forge(hammer, Visit), Say(C1063_SoundKey.kr_c_male_17));
        await Pause(LookSeconds);
        hammer.Node.IsSwitchedOn = false;
        spear.Node.PopUp();
        await Ask(spear, C1063_SoundKey.kr_c_male_18);
        await Task.WhenAll(robot.Grind(spear, Visit), Say(C1063_SoundKey.kr_c_male_16));
        dwarf.State.Set(0, "clear", loop: true);
        await Pause(LookSeconds);
        CompleteStage();
    }

    private async Task Ask(C1063_Weapon weapon, string line)
    {
        dwarf.State.Set(0, "talk", loop: true);
        await Say(line);
        dwarf.State.Set(0, "idle", loop: true);
        await Touch(weapon.Node);
    }
}

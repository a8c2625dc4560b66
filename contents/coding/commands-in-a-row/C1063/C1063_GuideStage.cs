namespace Tovana.Contents.Coding.C1063;

/// <summary>The first hammer and the first spear are made as soon as the child touches the robot: so it sees what each of them needs.</summary>
public sealed class C1063_GuideStage : StageBase
{
    private const float LookSeconds = 1, ShineSeconds = 1.5f;

    public SkeletonRenderer dwarf = null!;
    public C1063_Robot robot = null!;
    public C1063_Weapon hammer = null!, spear = null!;

    public C1063_GuideStage() => hasStar = false;

    protected override void OnCreate()
    {
        // What glows is for nobody's fingers.
        robot.Smith.Area(new(220, 250), new(0, 115));
        spear.Node.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        dwarf.State.Set(0, "talk", loop: true);
        await Say(C1063_SoundKey.Welcome);
        await Ask(C1063_SoundKey.kr_c_male_15);
        await Task.WhenAll(robot.Forge(hammer, Visit), Say(C1063_SoundKey.kr_c_male_17));
        await Pause(LookSeconds);
        hammer.Node.IsSwitchedOn = false;
        spear.Node.PopUp();
        await Ask(C1063_SoundKey.kr_c_male_18);
        await Task.WhenAll(robot.Grind(spear, Visit), Say(C1063_SoundKey.kr_c_male_16));
        dwarf.State.Set(0, "clear", loop: true);
        await Pause(ShineSeconds);
        CompleteStage();
    }

    private async Task Ask(string line)
    {
        GiveTask(line);
        Talk().Forget();
        await Touch(robot.Smith);
    }

    /// <summary>He moves as long as he speaks.</summary>
    private async Task Talk()
    {
        dwarf.State.Set(0, "talk", loop: true);
        await SoundLoader.Quiet(Visit);
        if (dwarf.State.Current()?.Is("talk") == true)
            dwarf.State.Set(0, "idle", loop: true);
    }
}

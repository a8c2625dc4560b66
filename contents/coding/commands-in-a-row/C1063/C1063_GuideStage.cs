namespace Tovana.Contents.Coding.C1063;

/// <summary>The first hammer and the first spear are made as soon as the child touches the robot: so it sees what each of them needs.</summary>
public sealed class C1063_GuideStage : StageBase
{
    private const float LookSeconds = 1, ShineSeconds = 1.5f;

    public SkeletonRenderer dwarf = null!;
    public C1063_Robot robot = null!;
    public C1063_Weapon hammer = null!, spear = null!;

    private ClickableObject[] _pieces = [];

    protected override void OnCreate()
    {
        robot.Smith.Area(new(220, 250), new(0, 115));
        _pieces = [Refuse(hammer.Node, C1063_SoundKey.kr_c_male_15), Refuse(spear.Node, C1063_SoundKey.kr_c_male_18)];
        SetTouchable(false);
        spear.Node.IsSwitchedOn = false;
    }

    /// <summary>The pieces are for the robot alone: whoever touches one hears why, or what to touch instead.</summary>
    private ClickableObject Refuse(Node piece, string line) => WhenTapped(piece, () =>
    {
        piece.SayNo();
        SoundLoader.PlaySfxFromKey(C1063_SoundKey.c0362_11_fail_02);
        if (SoundLoader.IsSaying(line))
            return;
        SoundLoader.PlayFromKey(line);
        Talk().Forget();
    });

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
        SetTouchable(true);
        await Touch(robot.Smith);
        SetTouchable(false);
    }

    /// <summary>Whether a finger on a piece gets an answer; as long as the robot works, none does.</summary>
    private void SetTouchable(bool isTouchable)
    {
        foreach (var piece in _pieces)
            piece.Enabled = isTouchable;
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

namespace Tovana.Contents.Coding.C1062;

/// <summary>Stones lead the robot over lava to ore. The dwarf waits where it isn't so hot.</summary>
public sealed class C1062_Stage : MineWalkStage
{
    public SkeletonRenderer dwarf = null!;

    /// <summary>The key of what he says of the ore.</summary>
    public string clear = "";

    public C1062_Stage()
    {
        (moving, stumble, falseStep) = (C1062_SoundKey.RobotWalks, C1062_SoundKey.C1062_jump, 0);
        (blow, done) = (C1062_SoundKey.c1062_smith2, C1062_SoundKey.dancesuccess02);
    }

    protected override async Task Praise()
    {
        await LookAt(dwarf.Node.Position + new Vector3(0, 60, 0)).Finished(Visit);
        dwarf.State.Set(0, "talk", loop: true);
        await Say(clear);
    }
}

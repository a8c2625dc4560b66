namespace Tovana.Contents.Coding.C1065;

/// <summary>The dwarf dreams of treasures. He wakes his digger, and off they go.</summary>
public sealed class C1065_Intro : StageBase
{
    private const float OutOfSight = 1500, DriveSeconds = 2.5f, JumpSeconds = 0.7f;

    public SkeletonRenderer dwarf = null!;
    public Digger digger = null!;

    protected override async Task Run()
    {
        dwarf.State.Set(0, "talk", loop: true);
        await Say(C1065_SoundKey.kr_c1065_mch_01);
        dwarf.State.Set(0, "curious", loop: true);
        await Say(C1065_SoundKey.kr_c1065_mch_02);
        SoundLoader.PlaySfxFromKey(C1065_SoundKey.WakeUp);
        digger.figure.State.PlayOnce("work");
        dwarf.State.Set(0, "cheer", loop: true);
        await Say(C1065_SoundKey.kr_c1065_mch_03);
        dwarf.State.Set(0, "jump");
        await dwarf.Node.JumpTo(digger.Node.Position + new Vector3(-60, 100, 0), 160, JumpSeconds).Finished(Visit);
        dwarf.Node.IsSwitchedOn = false;
        digger.figure.Seat(Guests.Get("dwarf"));
        await digger.Go(new(OutOfSight, 0), DriveSeconds).Finished(Visit);
        CompleteStage();
    }
}

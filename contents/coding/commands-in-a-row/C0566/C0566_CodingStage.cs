namespace Tovana.Contents.Coding.C0566;

/// <summary>At each lamp the fairy does what the child has written. When all of them shine, she goes into her house.</summary>
public sealed class C0566_CodingStage : RoutineStage
{
    /// <summary>Of her house.</summary>
    public Doorway door = null!;

    protected override float StepSeconds => 1;

    protected override float ActionSeconds => C0566_Streetlamp.SparkSeconds + C0566_Streetlamp.GlowSeconds;

    protected override void Act(PlavoEventScript_EventObject target)
    {
        Vehicle.Stop("greeting");
        SoundLoader.PlaySfxFromKey(C0566_SoundKey.Wand);
        ((C0566_Streetlamp)target).sparkFrom = Vehicle.Node.Position + new Vector3(0, Cell * 0.5f, 0);
        target.InvokeEvent();
    }

    protected override string WhyNot(EFailType fail) => fail switch
    {
        EFailType.DoubleAction => C0566_SoundKey.kr_c0566_mn_11,
        EFailType.PassedEventObject => C0566_SoundKey.kr_c0566_mn_13,
        EFailType.HasUnmetEventObject => C0566_SoundKey.NextRow,
        EFailType.HaveNoEventObjectInFront => C0566_SoundKey.kr_c0566_mn_12,
        _ => C0566_SoundKey.OffTheWay,
    };

    protected override async Task Praise()
    {
        SoundLoader.PlaySfxFromKey(C0566_SoundKey.DoorOpens);
        await door.Open();
        await door.Enter(Vehicle.figure);
        SoundLoader.PlaySfxFromKey(C0566_SoundKey.lm605_07_close);
        await door.Close();
        await guide.Praise(clear, stays: false, Visit);
    }
}

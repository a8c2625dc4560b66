namespace Tovana.Contents.Coding.C0666;

/// <summary>At each fire the drone does what the child has written. All have to be out when it comes to the last roof.</summary>
public sealed class C0666_CodingStage : RoutineStage
{
    protected override float StepSeconds => 1;

    protected override float ActionSeconds => C0666_Drone.SpraySeconds + C0666_Fire.GreenSeconds;

    public void AddDrone()
    {
        mainObject = C0666_Drone.Add(Node, Cell);
        positionOffsetMainObjectOnTileCenter = new(0, -Cell * 0.02f);
    }

    protected override string Appears => C0666_SoundKey.mn401_03_number;

    protected override async Task Run()
    {
        SoundLoader.PlaySfxFromKey(Appears);
        await Pause(1);
        await base.Run();
    }

    // The first task is longer.
    protected override Task Appear() => Pause(showsHand ? 2 : 0);

    protected override void Act(PlavoEventScript_EventObject target)
    {
        ((C0666_Drone)Vehicle).Spray();
        target.InvokeEvent();
    }

    protected override bool KeepsToWay => false;

    protected override string WhyNot(EFailType fail) => fail switch
    {
        EFailType.DoubleAction => C0666_SoundKey.kr_c0666_po_13,
        EFailType.PassedEventObject => C0666_SoundKey.kr_c0666_po_14,
        EFailType.HasUnmetEventObject => C0666_SoundKey.kr_c0666_po_15,
        _ => C0666_SoundKey.kr_c0666_po_17,
    };
}

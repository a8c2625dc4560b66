namespace Tovana.Contents.Coding.C0566;

/// <summary>At each lamp the fairy does what the child has written. When all of them shine, she goes into her house.</summary>
public sealed class C0566_CodingStage : RoutineStage
{
    private const float LookSeconds = 0.3f, FrightSeconds = 1.333f;

    /// <summary>Of her house.</summary>
    public Doorway door = null!;

    /// <summary>First the way.</summary>
    protected override IEnumerable<Node> Entering => Pieces;

    protected override float ApartSeconds => 0.2f;

    protected override string Appears => "";

    protected override bool RunsToTheEnd => true;

    protected override float StepSeconds => 1;

    protected override float ActionSeconds => FailType == EFailType.None ? C0566_Streetlamp.SparkSeconds + C0566_Streetlamp.GlowSeconds : FrightSeconds;

    /// <summary>He speaks of the fairy and the lamps when they are there.</summary>
    protected override async Task Run()
    {
        await Appear();
        BeginTask(task);
        await ShowPanel();
        BeginBuilding();
    }

    /// <summary>All lamps come at once, and the fairy with them.</summary>
    protected override async Task Appear()
    {
        await base.Appear();
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(C0566_SoundKey.mn401_03_number);
        foreach (var one in Others)
            one.PopUp();
        await Pause(ApartSeconds);
    }

    /// <summary>Where the way ends, one sees first how the fairy is frightened.</summary>
    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        await base.PlayCommandsRoutine(run);
        if (FailType is EFailType.OutOfTheWay or EFailType.HasUnmetEventObject)
            await Wait.Seconds(FrightSeconds, run);
    }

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
        _ when answer is [_] => C0566_SoundKey.FliesOn,
        _ => C0566_SoundKey.OffTheWay,
    };

    /// <summary>The blocks stay until she is at home.</summary>
    protected override void HidePanel() { }

    protected override async Task Praise()
    {
        SoundLoader.PlaySfxFromKey(C0566_SoundKey.DoorOpens);
        await door.Open();
        SoundLoader.PlaySfxFromKey(C0566_SoundKey.mm501_plantsgrow_3);
        await door.Enter(Vehicle.figure);
        SoundLoader.PlaySfxFromKey(C0566_SoundKey.lm605_07_close);
        await door.Close();
        base.HidePanel();
        await Pause(PanelSeconds);
        guide.figure.State.Set(0, guide.animClear, loop: true);
        await guide.Praise(clear, stays: true, Visit);
    }
}

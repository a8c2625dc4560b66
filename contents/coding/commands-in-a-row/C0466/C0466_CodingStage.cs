namespace Tovana.Contents.Coding.C0466;

/// <summary>At each animal the robot does what the child has written. All must have eaten when it comes to the end of the path.</summary>
public sealed class C0466_CodingStage : RoutineStage
{
    private const float SkidSeconds = 0.5f;

    protected override float StepSeconds => 1.5f;

    protected override float ActionSeconds => C0466_Animal.ThrowSeconds + (FailType == EFailType.None ? C0466_Animal.EatSeconds + C0466_Animal.HopSeconds : 0);

    protected override string Appears => C0466_SoundKey.mn401_03_number;

    protected override async Task Run()
    {
        await Pause(1);
        await base.Run();
    }

    protected override Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        if (block.Command is ECommandType.Action && CurrentTarget is C0466_Animal animal && (!IsAt(animal) || animal.IsEventInvoked))
        {
            SoundLoader.PlaySfxFromKey(C0466_SoundKey.c0466_food_02);
            animal.Refuse(Vehicle.Node.Position);
        }
        return base.PlayCommand(block, isLast, run);
    }

    /// <summary>Where it has to brake, one hears first that, and then that it was wrong.</summary>
    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        await base.PlayCommandsRoutine(run);
        if (FailType is EFailType.None or EFailType.DoubleAction or EFailType.HaveNoEventObjectInFront)
            return;
        await Wait.Seconds(SkidSeconds, run);
        SoundLoader.PlaySfxFromKey(C0466_SoundKey.c0362_11_fail_02);
    }

    protected override void Act(PlavoEventScript_EventObject target)
    {
        Vehicle.Stop("throw");
        SoundLoader.PlaySfxFromKey(C0466_SoundKey.c0466_food_02);
        target.InvokeEvent();
    }

    /// <summary>It stands already, so no brakes squeal.</summary>
    protected override void ActInVain()
    {
        Vehicle.Stop("wrong");
        SoundLoader.PlaySfxFromKey(C0466_SoundKey.c0362_11_fail_02);
    }

    protected override bool KeepsToWay => false;

    protected override string WhyNot(EFailType fail) => fail switch
    {
        EFailType.DoubleAction => C0466_SoundKey.kr_c0466_na_04,
        EFailType.PassedEventObject => C0466_SoundKey.kr_c0466_na_05,
        EFailType.HasUnmetEventObject => C0466_SoundKey.kr_c0466_na_06,
        _ => C0466_SoundKey.kr_c0466_na_07,
    };
}

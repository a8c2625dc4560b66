namespace Tovana.Contents.Coding.C0462;

/// <summary>The harvest machine goes from plant to plant, and for each of them it takes the tool that its block names.</summary>
public sealed class C0462PlayStage : MachineStage, IShowsOnCard
{
    private const float FromPlant = -215, OutOfSight = 1500, EnterSeconds = 1, MoveSeconds = 0.5f, BeltSpeed = -120, BeltHurries = -900, GrowSeconds = 0.5f, SmokeSeconds = 1, HesitationSeconds = 1, OpeningSeconds = 1;

    /// <summary>The keys of what is said at first, and when all is harvested.</summary>
    public string opening = "", clear = "";

    public C0462PawnController pawnController = null!;
    public IReadOnlyList<C0462TargetObject> targetObjects = [];

    /// <summary>Runs below the whole row.</summary>
    public Belt conveyorBelt = null!;

    public ParticleSystem successParticle = null!;

    private float _home;

    /// <summary>Where the machine is shown to the child, it doesn't drive in.</summary>
    private bool IsThereAtFirst => opening.Length > 0;

    Node IShowsOnCard.OnCard => targetObjects[0].Node;

    IEnumerable<Node> IShowsOnCard.WithIt => [pawnController.Node];

    protected override void OnCreate()
    {
        base.OnCreate();
        conveyorBelt.Speed = BeltSpeed;
        conveyorBelt.Arrived += static crop => crop.Destroy();
        _home = pawnController.Node.LocalPosition.X;
        if (!IsThereAtFirst)
            pawnController.Node.LocalPosition -= new Vector3(OutOfSight / 2, 0, 0);
    }

    protected override async Task Appear()
    {
        if (!IsThereAtFirst)
        {
            await pawnController.MoveTo(_home, EnterSeconds, Visit);
            return;
        }
        await Say(opening);
        pawnController.driver.State.PlayOnce("greeting");
        await Pause(OpeningSeconds);
    }

    protected override float WorkSeconds(PlavoCommandBlock block) => pawnController.GetProgressDuration((EActiveArm)block.Command == targetObjects[Done].Arm);

    protected override Task GetReady(PlavoCommandBlock block, int step, CancellationToken run) =>
        pawnController.MoveTo(targetObjects[step].Node.LocalPosition.X + FromPlant, MoveSeconds, run);

    protected override async Task Work(PlavoCommandBlock block, int step, bool isRight, CancellationToken run)
    {
        var plant = targetObjects[step];
        await pawnController.ReadyArm((EActiveArm)block.Command, run);
        if (!isRight)
        {
            // The tool trembles before the plant, and does nothing.
            pawnController.machine.State.PlayOnce("wrong");
            await Wait.Seconds(HesitationSeconds, run);
            SoundLoader.PlayFromKey(C0462_SoundKey.C0462IncorrectAction);
            pawnController.driver.State.PlayOnce("wrong");
            plant.Node.SayNo();
            return;
        }
        await pawnController.Execute(run);
        await plant.Loosen(run);
        pawnController.driver.State.PlayOnce("correct");
        successParticle.PlayOnce(plant.Node.Position + new Vector3(0, 60, 0));
        SoundLoader.PlayFromKey(C0462_SoundKey.C0462SuccessParticlePlay);
        SoundLoader.PlayFromKey(plant.Words.Done);
        await plant.Success(conveyorBelt, run);
    }

    /// <summary>A tool that isn't needed next comes off before the machine drives on.</summary>
    protected override Task GoOn(int step, CancellationToken run) =>
        (EActiveArm)codingController.RootBlock.Blocks[step].Command == pawnController.ActiveArm ? Task.CompletedTask : pawnController.TakeOff(run);

    protected override Task Fail() => Explain(targetObjects[Done].Words.Wanted);

    /// <summary>All plants go up in smoke, and grow anew.</summary>
    protected override async Task StartOver()
    {
        SoundLoader.PlayFromKey(C0462_SoundKey.C0462TargetDisappear);
        foreach (var plant in targetObjects)
        {
            blockDestroyParticlePool!.PlayParticle(plant.Node.Position + new Vector3(0, 60, 0));
            plant.Node.IsSwitchedOn = false;
        }
        await Pause(SmokeSeconds);
        pawnController.TakeOff(Visit).Forget();
        await pawnController.MoveTo(_home, MoveSeconds, Visit);
        SoundLoader.PlayFromKey(C0462_SoundKey.C0462TargetObjectEnter);
        foreach (var plant in targetObjects)
        {
            plant.Node.IsSwitchedOn = true;
            plant.Appear();
            plant.Node.ScaleTo(1, GrowSeconds).From(new Vector3(0.2f)).Ease(Ease.OutBack);
        }
        await Pause(GrowSeconds);
    }

    /// <summary>The belt hurries, so that nothing of the harvest is left behind.</summary>
    protected override async Task Succeed()
    {
        pawnController.TakeOff(Visit).Forget();
        conveyorBelt.Speed = BeltHurries;
        pawnController.machine.State.PlayOnce("clear");
        pawnController.driver.State.Set(0, "clear", loop: true);
        await Say(clear);
        await pawnController.MoveTo(OutOfSight, EnterSeconds, Visit);
        await Wait.Until(() => conveyorBelt.Load.Count == 0, Visit);
        CompleteStage();
    }
}

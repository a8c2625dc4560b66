namespace Tovana.Contents.Coding.C0366;

/// <summary>At each animal the car does what the child has written. When all have their photo, one sees it, and it gets a stamp.</summary>
public sealed class C0366_PlayStage : RoutineStage
{
    private const float LookSeconds = 1, PanelGoneSeconds = 0.5f, CarSeconds = 0.65f, PrintSeconds = 0.5f;

    public StampedPhoto photo = null!;

    /// <summary>Stands at the end of the road.</summary>
    public Node flag = null!;

    /// <summary>Lies at the child's own blocks, and turns while they are at work.</summary>
    public Node gear = null!;

    private Node _flash = null!;

    protected override bool SmokesAfterFailure => true;

    /// <summary>The goal comes after the road and its animals.</summary>
    protected override IEnumerable<Node> Entering => [.. Pieces, flag, mainObject.Node];

    protected override bool ThingsComeWithRoad => true;

    protected override bool RunsToTheEnd => true;

    protected override bool MayGoBack => false;

    protected override float ApartSeconds => 0.3f;

    /// <summary>Into the deep snow.</summary>
    protected override float FalseStepSeconds => 0.4f;

    protected override (float Gone, float Lingers) FailureSeconds => (1, 0.5f);

    protected override string Appears => C0366_SoundKey.mn401_03_number;

    public void AddCar()
    {
        var (car, camera) = PhotoCar.Add(Node, default, Cell * 0.62f);
        _flash = camera.Picture(ArcticPhotos.Flash, default, Cell * 1.1f, order: 31).Node;
        mainObject = car.Node.Add<RoutineVehicle>(vehicle => (vehicle.figure, vehicle.engine, vehicle.skid) = (car, C0366_SoundKey.c1263_elecar3, C0366_SoundKey.c0461_01_skid));
        positionOffsetMainObjectOnTileCenter = new(0, -Cell * 0.3f);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        OnlyScriptMoves(Vehicle.figure);
        foreach (var animal in eventObjects)
            OnlyScriptMoves(animal.Node.Find<SkeletonRenderer>()!);
        _flash.IsSwitchedOn = false;
    }

    /// <summary>One looks at the car before the blocks come.</summary>
    protected override async Task ShowPanel()
    {
        await Pause(CarSeconds);
        await base.ShowPanel();
    }

    protected override Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var seconds = block.Command is ECommandType.Action ? ActionSeconds : StepSeconds;
        Tween.Between(0, -360, seconds, angle => gear.LocalAngles = new(0, 0, angle)).On(gear).Ease(Ease.Linear);
        return base.PlayCommand(block, isLast, run);
    }

    protected override void Act(PlavoEventScript_EventObject target)
    {
        Vehicle.Stop();
        SoundLoader.PlaySfxFromKey(C0366_SoundKey.c0366_camera);
        _flash.IsSwitchedOn = true;
        _flash.ExFadeActive(false, 0.5f);
        target.InvokeEvent();
    }

    /// <summary>Nothing flashes, and the bar comes only half over the block.</summary>
    protected override void ActInVain()
    {
        DelayCallUtils.DelayCall(ActionSeconds / 2, scriptBar.KillMoveTween).AddTo(disposer);
        Vehicle.Stop("wrong");
        SoundLoader.PlaySfxFromKey(C0366_SoundKey.e1762_scan_cut);
    }

    protected override string WhyNot(EFailType fail)
    {
        SoundLoader.PlaySfxFromKey(C0366_SoundKey.c0362_11_fail_02);
        return fail switch
        {
            EFailType.DoubleAction => C0366_SoundKey.kr_c0366_po_10,
            EFailType.PassedEventObject or EFailType.HasUnmetEventObject => C0366_SoundKey.kr_c0366_po_11,
            EFailType.HaveNoEventObjectInFront => C0366_SoundKey.NoAnimal,
            _ when answer is [_] => C0366_SoundKey.DrivesOn,
            _ => C0366_SoundKey.OffTheRoad,
        };
    }

    protected override async Task Praise()
    {
        await Pause(PanelGoneSeconds);
        await photo.Take(Visit);
        await Say(clear);
        await photo.Stamp(Visit, PrintSeconds);
        await Pause(LookSeconds);
    }
}

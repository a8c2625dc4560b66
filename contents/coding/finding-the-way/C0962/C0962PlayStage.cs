namespace Tovana.Contents.Coding.C0962;

/// <summary>The child paints a car, and then changes it with blocks while it drives. Every car is a good one.</summary>
public sealed class C0962PlayStage : PlavoCodingPaint_CodingStage
{
    /// <summary>Taking off and landing take one of them.</summary>
    private const float CommandSeconds = 2;

    public C0962CarManager carManager = null!;

    protected override void AskForPainting() => BeginTask(C0962_SoundKey.NarPaint);

    protected override Task AskForScript()
    {
        ShowBlocks();
        BeginTask(C0962_SoundKey.NarLectureIntroduce);
        return Task.CompletedTask;
    }

    protected override Task Praise() => Say(C0962_SoundKey.NarFirstRide);

    /// <summary>Whoever has touched a part, and waits for it to be painted, hears of colors first, and of the check mark only then.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token) =>
        CurrentPhaseObject is C0962PaintBrushController paint && paint.TakeColorMissing() ? Remind(C0962_SoundKey.NarColor, token) : base.OnNoReactionGuideStart(token);

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        switch (block.Chosen)
        {
            case ECarType car:
                carManager.SetCarType(car);
                break;
            case EWheelType wheel:
                carManager.SetWheel(wheel);
                break;
            case ESpeedStep speed:
                carManager.SetSpeedStep(speed);
                break;
        }
        carManager.car.Driver!.State.PlayOnce("correct");
        await EnterCommandBlock(block, CommandSeconds, run);
        return true;
    }

    protected override void OnPause() => carManager.background.IsPaused = IsPause;

    protected override void OnRetryButtonClick()
    {
        base.OnRetryButtonClick();
        carManager.Reset();
    }

    protected override void OnConfirmButtonClick()
    {
        if (Phase.CurrentValue == EPhase.Coding)
            carManager.ReadyToOutro();
        base.OnConfirmButtonClick();
    }
}

namespace Tovana.Contents.Exp.E1762;

/// <summary>At each whale shark the robot does what the child has written. There has to be a photo of each when the bubbles end.</summary>
public sealed class E1762_AICodingStage : RoutineStage
{
    private const float AimSeconds = 0.5f, FocusSeconds = 1;

    /// <summary>Whether it goes the right way, but not far enough.</summary>
    private bool LacksOneStep => codingController.RootBlock.Blocks is { Count: > 1 } blocks
        && blocks.Select(static block => block.Command).SequenceEqual(answer.SkipLast(1).Select(static step => step.Command));

    protected override bool MayGoBack => false;

    protected override bool KeepsMistakes => false;

    protected override float ActionSeconds => 2.8f;

    protected override (float Gone, float Lingers) FailureSeconds => (1, 0);

    /// <summary>The whale sharks stay.</summary>
    protected override IReadOnlyList<Node> Returning => [mainObject.Node];

    protected override void Act(PlavoEventScript_EventObject target)
    {
        Vehicle.Stop("curious");
        Scan().Forget();
        target.InvokeEvent();
    }

    /// <summary>It takes a photo all the same, of nobody or once more, and finds that out afterwards.</summary>
    protected override void ActInVain()
    {
        Vehicle.Stop("curious");
        TakePhotoInVain().Forget();
    }

    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        await base.PlayCommandsRoutine(run);
        if (FailType == EFailType.None)
            return;
        if (FailType is EFailType.DoubleAction or EFailType.HaveNoEventObjectInFront)
            Vehicle.Fail();
        foreach (var whaleShark in eventObjects.OfType<E1762_WhaleShark>().Where(static one => !one.IsEventInvoked))
            whaleShark.Miss();
    }

    /// <summary>The robot aims first.</summary>
    private async Task Scan()
    {
        await Pause(AimSeconds);
        SoundLoader.PlaySfxFromKey(E1762_SoundKey.e1762_scan_cut);
    }

    private async Task TakePhotoInVain()
    {
        await Scan();
        await Pause(FocusSeconds);
        SoundLoader.PlaySfxFromKey(E1762_SoundKey.mm603_camera_2);
    }

    protected override Task Praise()
    {
        SoundLoader.PlaySfxFromKey(E1762_SoundKey.mn509_01_clear);
        Node.Effect(Particles.Clear, order: 100).PlayOnce();
        return base.Praise();
    }

    protected override string WhyNot(EFailType fail) => fail switch
    {
        EFailType.DoubleAction => E1762_SoundKey.kr_E1762_ppi_42,
        EFailType.PassedEventObject => E1762_SoundKey.kr_E1762_ppi_41,
        EFailType.HasUnmetEventObject => E1762_SoundKey.kr_E1762_ppi_46,
        EFailType.HaveNoEventObjectInFront => E1762_SoundKey.NoShark,
        _ => LacksOneStep ? Coding_SoundKey.OneStepMissing : E1762_SoundKey.NoBubbles,
    };
}

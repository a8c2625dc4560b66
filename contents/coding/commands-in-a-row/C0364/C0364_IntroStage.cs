namespace Tovana.Contents.Coding.C0364;

/// <summary>Vezez shows his rover, and what its two buttons mean.</summary>
public sealed class C0364_IntroStage : StageBase
{
    private const float LookSeconds = 1, GoneSeconds = 1.4f, OutOfSight = 1300;

    public SkeletonRenderer vezez = null!, rover = null!;
    public Node yes = null!, no = null!;

    protected override void OnCreate() => yes.IsSwitchedOn = no.IsSwitchedOn = false;

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        vezez.State.PlayOnce("greeting");
        await Say(C0364_SoundKey.kr_c0364_po_01);
        await Show(yes, C0364_SoundKey.kr_c0364_po_02);
        await Show(no, C0364_SoundKey.kr_c0364_po_03);
        rover.State.PlayOnce("clear");
        await Say(C0364_SoundKey.kr_c0364_po_04);
        rover.State.Set(0, "walk", loop: true);
        await rover.Node.MoveTo(rover.Node.Position with { X = OutOfSight }, GoneSeconds).Ease(Ease.InQuad).Finished(Visit);
        CompleteStage();
    }

    /// <summary>The hand presses it.</summary>
    private async Task Show(Node button, string line)
    {
        button.IsSwitchedOn = true;
        button.PopUp();
        await Say(line);
        if (HandGuideUtils.Click(shareData!.HandGuide, button.Position) is { } hand)
            await hand.SequenceToUniTask(Visit);
        button.Pulse(1.25f);
        rover.State.PlayOnce(button == yes ? "correct" : "wrong");
        await Pause(0.8f);
    }
}

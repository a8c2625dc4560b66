namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageA;

/// <summary>The same in two steps: when some are gone, ten are left, and the child sees it.</summary>
public sealed class TrovikMathOperationSubstractionStageA1 : TrovikMathOperationSubstractionStageA
{
    private const int FirstStep = 2;

    public string branchAppearNarration = "";
    public TrovikNumberMergeBranch branch = null!;

    protected override Task Taken(int taken)
    {
        if (taken != FirstStep)
            return Task.CompletedTask;
        SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.mo661_blink_cut);
        foreach (var item in Box.Items)
            item.Node.Pulse(1.2f, 0.6f);
        return branch.Blink(Say(branchAppearNarration));
    }
}

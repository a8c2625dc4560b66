namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageA;

/// <summary>The same in two steps: after the first one just ten are left, and the child sees it.</summary>
public sealed class TrovikMathOperationSubstractionStageA1 : TrovikMathOperationSubstractionStageA
{
    /// <summary>Tells what is left after the first step; asks for the second one.</summary>
    public string branchAppearNarration = "", nextNarration = "";

    public TrovikNumberMergeBranch branch = null!;

    protected override string NextNarration => nextNarration;

    protected override Task Taken(int terms) =>
        terms == 1 ? branch.Blink(Task.WhenAll(Box.Blink(), Say(branchAppearNarration))) : Task.CompletedTask;
}

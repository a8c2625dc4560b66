namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageA;

/// <summary>The same with three terms: when two are poured out, the child sees what they make together.</summary>
public sealed class TrovikMathOperationAddStageA1 : TrovikMathOperationAddStageA
{
    public string branchAppearNarration = "";
    public TrovikNumberMergeBranch branch = null!;

    protected override Task Poured(int boxes) =>
        boxes == 2 ? branch.Blink(Task.WhenAll(visualFormula.Answer.Blink(), Say(branchAppearNarration))) : Task.CompletedTask;
}

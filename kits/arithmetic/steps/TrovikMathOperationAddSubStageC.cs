namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageB.SubStage;

/// <summary>All numbers of the finished sum light up while it is told once more. It is the same for adding and for taking away.</summary>
public sealed class TrovikMathOperationAddSubStageC : TrovikSubStage
{
    public string outroNarration = "";

    /// <summary>What lights up, in its order.</summary>
    public IReadOnlyList<Node> numbers = [];

    protected internal override async Task Play()
    {
        await Stage.Tell(outroNarration, numbers);
        await Stage.Rest(1);
    }
}

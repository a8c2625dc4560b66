namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageA;

/// <summary>The same with a pack of ten that has to be opened first, for there are too few single ones.</summary>
public sealed class TrovikMathOperationSubstractionStageA2 : TrovikMathOperationSubstractionStageA
{
    /// <summary>Tells why the pack opens.</summary>
    public string introNarration = "";

    protected override async Task Prepare()
    {
        await Say(introNarration);
        await Box.OpenTens();
    }
}

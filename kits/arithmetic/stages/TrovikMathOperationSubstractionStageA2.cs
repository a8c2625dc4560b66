namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageA;

/// <summary>The same with a pack of ten that has to be opened first, for there are too few single ones.</summary>
public sealed class TrovikMathOperationSubstractionStageA2 : TrovikMathOperationSubstractionStageA
{
    /// <summary>The share of the line after which it says that the pack opens.</summary>
    private const float BeforeOpening = 0.7f;

    /// <summary>Tells why the pack opens.</summary>
    public string introNarration = "";

    protected override async Task Prepare()
    {
        var seconds = SoundLoader.PlayFromKey(introNarration);
        await Pause(seconds * BeforeOpening);
        await Task.WhenAll(Pause(seconds * (1 - BeforeOpening)), Box.OpenTens());
    }
}

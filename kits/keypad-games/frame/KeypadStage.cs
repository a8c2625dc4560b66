namespace Tovana.Modules.Common.Fennik.Arithmetic;

/// <summary>One round of a game of sums. A quiz can be lost by mistakes, and keeps none of them besides.</summary>
public sealed class KeypadStage : FennikNormalStage
{
    protected override bool KeepsMistakes => Node.FindAbove<KeypadGame>() is not { IsQuiz: true };
}

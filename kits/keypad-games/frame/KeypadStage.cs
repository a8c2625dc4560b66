namespace Tovana.Modules.Common.Fennik.Arithmetic;

/// <summary>One round of a game of sums. A quiz can be lost by mistakes, and keeps none of them besides.</summary>
public sealed class KeypadStage : FennikNormalStage
{
    private KeypadGame Sums => (KeypadGame)normalShare;

    protected override bool KeepsMistakes => Node.FindAbove<KeypadGame>() is not { IsQuiz: true };

    /// <summary>Of the two buttons at the end of a lost game none is right, and the hand shows neither.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (!Sums.IsOver)
        {
            await base.OnNoReactionGuideStart(token);
            return;
        }
        await SoundLoader.Quiet(token);
        await Sums.result.Hint(token);
    }
}

namespace Tovana.Contents.Math.MO660.Scripts;

/// <summary>Shells are taken away in steps. After so many hops and boxes this is new, so the hand shows the first touch twice.</summary>
public sealed class MO660_Stage3 : StepStage
{
    private const float SecondsToLook = 2.2f;

    protected override string ClearedKey => MO660_SoundKey.mn407_05_clear;

    protected override bool RingsAtEnd => true;

    public override void OpenTurn(string task)
    {
        base.OpenTurn(task);
        if (task == Steps_SoundKey.Touch)
            ShowAgain().Forget();
    }

    private async Task ShowAgain()
    {
        await Pause(SecondsToLook);
        if (formula.Questions[1].IsAsked && Interact is { IsInteracting: false })
            ShowTheWay();
    }
}

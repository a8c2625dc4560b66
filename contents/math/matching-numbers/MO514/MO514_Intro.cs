namespace Tovana.Contents.Math.MO514.Scripts;

/// <summary>Eight fish swim in, jump one after the other, and are counted.</summary>
public sealed class MO514_Intro : StageBase
{
    private const float ComeSeconds = 2, Between = 0.3f;

    /// <summary>Holds the fish; it comes in from the side.</summary>
    public Node fishParant = null!;

    public List<Fish> fishList = [];

    public Node numberObj = null!;

    protected override async Task Run()
    {
        SoundLoader.PlayFromKey(MO514_SoundKey.intro_start);
        fishParant.MoveLocalXTo(0, ComeSeconds).Ease(Ease.Linear);
        await Pause(0.5f);
        SoundLoader.PlayFromKey(MO514_SoundKey.narr_0);
        foreach (var fish in fishList)
        {
            fish.WakeUp();
            await Pause(Between);
        }
        foreach (var fish in fishList)
        {
            fish.JumpOn();
            SoundLoader.PlayFromKey(MO514_SoundKey.intro_jump);
            await Pause(Between);
        }
        await Pause(0.5f);
        SoundLoader.PlayFromKey(MO514_SoundKey.fishActive);
        numberObj.PopUp(1, 0.7f);
        await Say(MO514_SoundKey.narr_1);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        numberObj.IsSwitchedOn = false;
        fishList.ForEach(static fish => fish.StopAnim());
    }
}

namespace Tovana.Contents.Logic.LM404;

/// <summary>The walk ends in the garden at home, with all that was found.</summary>
public sealed class LM404_Ending : StageBase
{
    protected override async Task Run()
    {
        ((LM404_ShareData)shareData!).chaObj.State.Set(0, "clear", loop: true);
        await Pause(0.5f);
        await Say(LM404_SoundKey.stageAllEnd_cha);
        CompleteStage();
    }
}

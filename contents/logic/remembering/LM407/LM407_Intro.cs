using Tovana.Contents.Logic.LM407.Data;

namespace Tovana.Contents.Logic.LM407;

/// <summary>The sleigh lands before the first house.</summary>
public sealed class LM407_Intro : StageBase
{
    protected override async Task Run()
    {
        var round = (LM407_ShareData)shareData!;
        await Task.WhenAll(round.Arrive(round.houseList[0], Visit), Say(LM407_SoundKey.narr_0));
        CompleteStage();
    }
}

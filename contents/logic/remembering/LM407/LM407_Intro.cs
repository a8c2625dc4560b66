namespace Tovana.Contents.Logic.LM407;

/// <summary>The sleigh lands before the first house.</summary>
public sealed class LM407_Intro : StageBase
{
    /// <summary>The key of what Santa says.</summary>
    public string welcome = "";

    protected override async Task Run()
    {
        var round = (LM407_ShareData)shareData!;
        await Task.WhenAll(round.Arrive(round.houseList[0], Visit), Say(welcome));
        CompleteStage();
    }
}

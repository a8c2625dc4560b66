namespace Tovana.Contents.Exp.E1261;

/// <summary>The bus drives on as far as its fuel takes it. At the sea Bimo says goodbye.</summary>
public sealed class E1261Stage11 : FennikExpStage
{
    private const int Little = 1, Enough = 3;

    public BusTank tank = null!;
    public FennikLastTalk lastTalk = null!;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(tank.OilStep switch
        {
            <= Little => SeaAhead.IsNearlyReached,
            <= Enough => SeaAhead.IsReached,
            _ => SeaAhead.HasFuelLeft,
        });
        await PlayVideo_1(SeaAhead.HasNoBridge, events: [WhenNearlyOver()]);
        await SayGoodbye(lastTalk, E1261_SoundKey.Bimo16);
        CompleteStage();
    }
}

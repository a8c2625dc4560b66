namespace Tovana.Contents.Math.MN663;

/// <summary>A harbour with waves, and with ships that call now and then.</summary>
public sealed class MN663_HarbourStage : CutStage
{
    private const float BetweenCalls = 5;

    private Node? _waves;

    public override void DeactivateStage()
    {
        _waves?.Destroy();
        base.DeactivateStage();
    }

    protected override Task Run()
    {
        _waves = SoundLoader.PlaySfxLoopFromKey(MN663_SoundKey.mn501_06_wave03);
        Call().Forget();
        return base.Run();
    }

    private async Task Call()
    {
        while (true)
            await Pause(SoundLoader.PlaySfxFromKey(MN663_SoundKey.c0361_02_shiphorn) + BetweenCalls);
    }
}

namespace Tovana.Contents.Math.MO668.Scripts;

/// <summary>The same with a cloud for the ones, too.</summary>
public sealed class MO668_StageC : MO668_StageB
{
    public MO668_Cloud onesCloud = null!;

    protected override async Task FindOnes(MO668_Sum part, NumberBox[] ones)
    {
        await Think(onesCloud, part, ones);
        await Close(onesCloud, One);
        await Tell(MO668_SoundKey.Found, ones);
    }

    /// <summary>With two clouds it goes while the child hears more.</summary>
    protected override Task Close(MO668_Cloud cloud, int digit)
    {
        base.Close(cloud, digit).Forget();
        return Task.CompletedTask;
    }
}

namespace Tovana.Contents.Math.MN680;

/// <summary>A big dog who eats whatever comes into his bowl, until he falls asleep.</summary>
public sealed class MN680_PapaStage : GatherStage
{
    protected override async Task Close()
    {
        await Say(FairShares_SoundKey.kr_good_01_2);
        var papa = friends[0];
        papa.State.Set(0, "sleep", loop: true);
        await Explain(ending, [served.Node, papa.Node]);
        await Pause(1);
    }
}

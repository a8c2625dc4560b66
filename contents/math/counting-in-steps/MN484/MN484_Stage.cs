using Tovana.Contents.Math.Groups;
using Tovana.Contents.Math.MN484.Scripts;

namespace Tovana.Contents.Math.MN484;

/// <summary>Baskets roll in on a belt, and the seller claps at each that is counted.</summary>
public sealed class MN484_Stage : TapGroupsStage
{
    private const float BeltWay = 2000, BasketDuration = 2;

    public Belt belt = null!;
    public SkeletonRenderer salesman = null!;

    protected override async Task Arrive()
    {
        foreach (var basket in groups)
        {
            basket.Node.LocalPosition -= new Vector3(BeltWay, 0, 0);
            belt.Carry(basket.Node);
        }
        SoundLoader.PlaySfxFromKey(MN484_SoundKey.mn416_ferris_2);
        await belt.Run(BeltWay, BasketDuration).OrThrow();
    }

    protected override void Praise()
    {
        SoundLoader.PlaySfxFromKey(MN484_SoundKey.mo402_07_clap_02);
        salesman.State.PlayOnce("clap");
    }
}

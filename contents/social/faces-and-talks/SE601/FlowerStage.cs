/*
 * Lets a sunflower grow beside the girl in Happen, and sends a butterfly to it in GoOn. Both nodes
 * come from the scene, which builds the flower with its origin at the foot.
 */
namespace Tovana.Contents.Social.SE601.Scripts;

/// <summary>A sunflower comes up beside a girl, and a butterfly visits it.</summary>
public sealed class FlowerStage : SE601_Stage
{
    private const float LookSeconds = 1, Sprout = 0.15f, GrowSeconds = 1.6f, FlightSeconds = 1.5f, Bloom = 150;

    /// <summary>The flower stands on its foot.</summary>
    public Node flower = null!, butterfly = null!;

    protected override async Task Happen()
    {
        // Scaling works from the node's origin, which is the foot, so the flower rises from the
        // ground instead of swelling around its middle.
        flower.LocalScale = new(Sprout);
        await Pause(LookSeconds);
        hero.LookAt(flower);
        SoundLoader.PlaySfxFromKey(SE601_SoundKey.grow);
        await flower.ScaleTo(1, GrowSeconds).Ease(Ease.Linear).Finished(Visit);
        hero.LookAt(null);
        hero.Feel(mood);
        hero.State.PlayOnce("clear");
        await Say(SE601_SoundKey.kr_se601_fch_01);
    }

    protected override async Task GoOn()
    {
        // The goal is 30 to the right of the foot and 2 * 150 = 300 above it.
        await butterfly.JumpTo((flower.Position + new Vector3(30, Bloom * 2, 0)).AsVector2(), Bloom, FlightSeconds).Finished(Visit);
        await Task.WhenAll(Laugh(1), Say(SE601_SoundKey.kr_se601_fch_02));
    }
}

namespace Tovana.Contents.Social.SE606.Scripts;

/// <summary>A balloon bursts.</summary>
public sealed class BalloonStage : SE606_Stage
{
    public Node balloon = null!;

    private ParticleSystem _burst = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        _burst = Node.Effect(Particles.Pop, order: 50);
    }

    protected override async Task Happen()
    {
        await Say(SE606_SoundKey.hi_3);
        SoundLoader.PlaySfxFromKey(SE606_SoundKey.boom);
        _burst.PlayOnce(balloon.Position);
        balloon.IsSwitchedOn = false;
        hero.State.PlayOnce("jump");
        await LookAtFace(SE606_SoundKey.boy_narr_1);
    }
}

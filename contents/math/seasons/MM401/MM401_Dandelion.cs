namespace Tovana.Contents.Math.MM401;

/// <summary>Dandelions let their seeds fly.</summary>
public sealed class MM401_Dandelion : PlavoOpenWorldReactionObject
{
    public ParticleSystem seeds = null!;

    public override void PlayReaction()
    {
        SoundLoader.PlaySfxFromKey(MM401_SoundKey.mm401_07_blow);
        seeds.PlayOnce();
        base.PlayReaction();
    }
}

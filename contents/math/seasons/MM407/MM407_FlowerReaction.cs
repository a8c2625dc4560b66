namespace Tovana.Contents.Math.MM407;

/// <summary>A flower shakes itself, and sparkles.</summary>
public sealed class MM407_FlowerReaction : PlavoOpenWorldReactionObject
{
    private const float Smallest = 0.7f;

    public ParticleSystem particle = null!;

    public override void PlayReaction()
    {
        PlayingReaction = true;
        SoundLoader.PlaySfxFromKey(MM407_SoundKey.mm407_05_wobble);
        particle.PlayOnce();
        Node.LocalScale = new(Smallest, Smallest, 1);
        Node.ScaleTo(1, 1).Ease(Ease.OutElastic).OnComplete(() => PlayingReaction = false);
    }
}

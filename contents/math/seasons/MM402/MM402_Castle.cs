namespace Tovana.Contents.Math.MM402;

/// <summary>A sand castle. At a touch, and in the water, it falls to sand.</summary>
public sealed class MM402_Castle : PlavoOpenWorldReactionObject
{
    private const float FallSeconds = 0.6f;

    public ParticleSystem dust = null!;

    public override void PlayReaction()
    {
        if (PlayingReaction)
            return;
        PlayingReaction = true;
        Node.Get<PlavoPlacementObject>()!.Enabled = false;
        SoundLoader.PlaySfxFromKey(MM402_SoundKey.mm402_05_sand);
        dust.PlayOnce();
        Node.ScaleTo(new Vector3(1.25f, 0.08f, 1), FallSeconds).Ease(Ease.InQuad).OnComplete(Node.Destroy);
    }
}

namespace Tovana.Contents.Math.MM402;

/// <summary>Somebody on the beach. Only who has something to swim with may stay in the water.</summary>
public sealed class MM402_Character : ItemFriend
{
    /// <summary>What rises while the friend is pulled through the water.</summary>
    public ParticleSystem bubbleParticle = null!;

    public bool CanSwim => Item is { LetsSwim: true };

    public override bool CheckPlacement() => base.CheckPlacement() && (CanSwim || !IsOverWater);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var bubbles = IsDragging && IsOverWater && CanSwim;
        if (bubbles && !bubbleParticle.IsPlaying)
            bubbleParticle.PlayOnce();
        else if (!bubbles && bubbleParticle.IsPlaying)
            bubbleParticle.Stop();
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        if (!IsNew)
            SoundLoader.PlaySfxFromKey(IsOverWater ? Scripts.MM402_SoundKey.mm402_03_uptothewater : Scripts.MM402_SoundKey.mm402_04_footstep);
        base.OnBeginDragContents(pointer);
    }
}

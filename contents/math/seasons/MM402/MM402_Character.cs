namespace Tovana.Contents.Math.MM402;

/// <summary>Somebody on the beach. Only who has something to swim with may stay in the water.</summary>
public sealed class MM402_Character : ItemFriend
{
    /// <summary>What rises while the friend is pulled through the water.</summary>
    public ParticleSystem bubbleParticle = null!;

    private bool _bubbles;

    public bool CanSwim => Item is { LetsSwim: true };

    public override bool CheckPlacement() => base.CheckPlacement() && (CanSwim || !IsOverWater);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var bubbles = IsDragging && IsOverWater && CanSwim;
        if (bubbles == _bubbles)
            return;
        // New ones come, too, while the last ones still rise.
        _bubbles = bubbles;
        if (bubbles)
            bubbleParticle.Play();
        else
            bubbleParticle.Stop();
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        if (!IsNew)
            SoundLoader.PlaySfxFromKey(IsOverWater ? Scripts.MM402_SoundKey.mm402_03_uptothewater : Scripts.MM402_SoundKey.mm402_04_footstep);
        base.OnBeginDragContents(pointer);
    }
}

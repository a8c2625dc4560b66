namespace Tovana.Modules.Sharing;

/// <summary>Some are there already. The child brings others, which are offered one after the other, until there are enough.</summary>
public abstract class BringingStage : SharingStage
{
    /// <summary>Where they are brought.</summary>
    protected Share Goal => shares[0];

    /// <summary>The key of the sound when the next one is offered.</summary>
    protected abstract string OfferSound { get; }

    /// <summary>The seconds from one that has been brought to the next offer.</summary>
    protected virtual float OfferAfter => 0;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var piece in pieces)
            piece.Node.IsSwitchedOn = false;
    }

    protected override void Welcome(LoosePiece piece, Share share)
    {
        base.Welcome(piece, share);
        if (!share.IsFull)
            OfferNext().Forget();
    }

    private async Task OfferNext()
    {
        if (OfferAfter > 0)
            await Pause(OfferAfter);
        Offer();
    }

    protected void Offer()
    {
        SoundLoader.PlaySfxFromKey(OfferSound);
        Appear(pieces[Goal.place.Pieces.Count].Node);
    }

    /// <summary>The next one comes to where it waits.</summary>
    protected virtual void Appear(Node next) => PopUp(next);
}

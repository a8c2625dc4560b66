namespace Tovana.Contents.Math.MM404;

/// <summary>Lets Bimo wear a hat that was meant for a snowman.</summary>
public sealed class MM404_BimosSkinController : Component
{
    private const float HatWidth = 190;

    /// <summary>The type of what he wears; 0 for nothing.</summary>
    public int CurrentSkin { get; private set; }

    public Vector3 Head => Node.ToWorld(new Vector3(0, Figure.LocalBounds.Top * 0.8f, 0));

    private SkeletonRenderer Figure => Node.Get<SkeletonRenderer>()!;

    public bool IsMeantBy(Vector3 place, float nearerThan) => Node.Get<PlavoOpenWorldGuideObject>()?.IsOverBubble(place) == true
        || (Figure.Bounds.Grow(50).Contains(new(place.X, place.Y)) && Vector3.Distance(Node.ExGetSeenMiddle(), place) < nearerThan);

    /// <param name="hat">What he wears from now on.</param>
    /// <param name="isGiven">Whether the child gives it to him now, so that he is glad.</param>
    public void SetupSkin(PartLook hat, bool isGiven = true)
    {
        CurrentSkin = hat.Type;
        Figure.Wear(hat.Picture, HatWidth);
        if (!isGiven)
            return;
        SoundLoader.PlaySfxFromKey(MM404_SoundKey.mm404_04_hat);
        Figure.State.PlayOnce("correct", "idle");
    }
}

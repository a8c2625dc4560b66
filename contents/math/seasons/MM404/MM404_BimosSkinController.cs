using Tovana.Contents.Math.MM404.Scripts;

namespace Tovana.Contents.Math.MM404;

/// <summary>Lets Bimo wear a hat that was meant for a snowman.</summary>
public sealed class MM404_BimosSkinController : Component
{
    private const float HatWidth = 190;

    /// <summary>The type of what he wears; 0 for nothing.</summary>
    public int CurrentSkin { get; private set; }

    public Vector3 Head => Node.ToWorld(new Vector3(0, Figure.LocalBounds.Top * 0.8f, 0));

    private SkeletonRenderer Figure => Node.Get<SkeletonRenderer>()!;

    public bool IsMeantBy(Vector3 place) => Figure.Bounds.Grow(50).Contains(new(place.X, place.Y));

    public void SetupSkin(PartLook hat)
    {
        CurrentSkin = hat.Type;
        Figure.Wear(hat.Picture, HatWidth);
        SoundLoader.PlaySfxFromKey(MM404_SoundKey.mm404_04_hat);
        Figure.State.PlayOnce("correct", "idle");
    }
}

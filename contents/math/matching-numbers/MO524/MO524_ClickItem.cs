namespace Tovana.Contents.Math.MO524.Scripts;

/// <summary>A card with a number and as many dots, which is much larger as long as it is picked.</summary>
public sealed class MO524_ClickItem : PairCard
{
    private const float Picked = 1.15f, PickSeconds = 0.5f;

    protected override void Raise(bool isPicked) => Node.ScaleTo(isPicked ? Picked : 1, PickSeconds).Ease(Ease.InOutBack);
}

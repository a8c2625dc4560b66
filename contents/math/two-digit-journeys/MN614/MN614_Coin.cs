namespace Tovana.Contents.Math.MN614.Scripts;

/// <summary>A coin on the road.</summary>
public sealed class MN614_Coin : Component
{
    private const float FlySeconds = 0.35f;

    public int worth;

    /// <summary>How far along the road it lies.</summary>
    public float distance;

    public bool IsEaten { get; private set; }

    /// <summary>Flies into the bag.</summary>
    public void EatCoin(Vector3 bag)
    {
        IsEaten = true;
        Node.Get<SpriteRenderer>()!.SortingOrder = 70;
        Node.ScaleTo(0.5f, FlySeconds);
        Node.JumpTo(bag, 120, FlySeconds).OnComplete(() => Node.IsSwitchedOn = false);
    }
}

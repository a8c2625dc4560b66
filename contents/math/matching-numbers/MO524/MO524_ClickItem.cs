namespace Tovana.Contents.Math.MO524.Scripts;

/// <summary>A card with a number and as many dots, which is lifted from the table when it is picked.</summary>
public sealed class MO524_ClickItem : PairCard
{
    private const float Lift = 26;

    protected override void Raise(bool isPicked) => Node.MoveBy(new(0, isPicked ? Lift : -Lift), Seconds);
}

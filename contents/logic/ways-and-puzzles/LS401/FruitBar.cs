namespace Tovana.Contents.Logic.LS401;

/// <summary>The bar with its cook and the bowl that fills from stage to stage.</summary>
public sealed class FruitBar : ShareData
{
    /// <summary>So much larger everything is when the child stands at the table.</summary>
    public const float Zoom = 1.25f;

    private const float SliceSize = 104;

    private static readonly Vector3 s_still = new(0, -100, 0);
    private static readonly Vector2[] s_inBowl = [new(-78, 28), new(78, 30), new(0, 40), new(-44, 66), new(42, 70)];

    private int _slices;

    /// <summary>Everything but the fruit.</summary>
    public Node place = null!;

    public Node bowl = null!;
    public SkeletonRenderer cook = null!;

    /// <summary>Steps up to the table.</summary>
    public void ComeNear(float seconds) =>
        Tween.Between(1, Zoom, seconds, zoom => (place.LocalScale, place.LocalPosition) = (new(zoom), s_still * (1 - zoom))).On(place);

    /// <summary>A piece of fruit lies in the bowl now.</summary>
    public void Add(Fruit fruit) => bowl.Picture(fruit.Inside, s_inBowl[_slices++ % s_inBowl.Length], SliceSize, order: 31 + _slices).Node.Pulse(1.3f);

    public void Cheer(string animation) => cook.State.PlayOnce(animation);
}

namespace Tovana.Modules.Baskets;

/// <summary>A basket that somebody carries. What is found jumps in, and shows there.</summary>
public sealed class FillingBasket : Component
{
    private const float JumpSeconds = 0.5f, JumpHeight = 200, SmallerBy = 0.4f, ThingSize = 112, ThingsAt = 30, Room = 130;

    private readonly List<Picture> _things = [];
    private SkeletonRenderer _owner = null!;
    private float _height;

    /// <summary>What lies in it, in the order in which it came.</summary>
    public IReadOnlyList<Picture> Things => _things;

    /// <summary>Gives somebody a basket of this height into the hand.</summary>
    public static FillingBasket Give(SkeletonRenderer owner, float height = 150) => owner.Node.Add<FillingBasket>(basket =>
    {
        (basket._owner, basket._height) = (owner, height);
        basket.Show();
    });

    /// <summary>Lets a thing jump in, wherever it lies.</summary>
    public async Task Collect(Node thing)
    {
        var look = thing.Get<SpriteRenderer>()!.Sprite!.Picture!;
        thing.ScaleTo(SmallerBy, JumpSeconds);
        await thing.JumpTo(_owner.Bone("hand").Position, JumpHeight, JumpSeconds).Finished(Lifetime.Token).OrThrow();
        thing.Destroy();
        _things.Add(look);
        Show();
    }

    private void Show()
    {
        var things = _things.ToArray();
        _owner.Hold(Picture.Draw($"basket with {string.Join(", ", things.Select(static thing => thing.Name))}", 270, 280, p =>
        {
            Stock.Things.Basket(depth: Depth.Back).Draw(p);
            var step = Room / MathF.Max(things.Length - 1, 3);
            foreach (var (i, thing) in things.Index())
                p.Draw(thing, Fitted(thing, new((i * step) - (Room / 2), ThingsAt)));
            Stock.Things.Basket(depth: Depth.Front).Draw(p);
        }), _height);
    }

    private static Rect Fitted(Picture thing, Vector2 middle) => Rect.Around(middle, thing.Size * (ThingSize / MathF.Max(thing.Size.X, thing.Size.Y)));
}

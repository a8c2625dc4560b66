namespace Tovana.Contents.Math.Pairs;

/// <summary>A shelf with a place for each pair, from the left.</summary>
public sealed class PairShelf : Component
{
    /// <summary>How wide a place is for things of this height.</summary>
    public const float Wide = 2.05f;

    private const float FlySeconds = 0.5f, JumpHeight = 120;
    private const int Order = 20;

    private readonly List<Node> _places = [];
    private int _taken;
    private float _height;

    public IReadOnlyList<Node> Places => _places;

    /// <param name="pairs">How many places there are.</param>
    /// <param name="height">Of one thing.</param>
    public static PairShelf Add(Node stage, int pairs, float height, Vector2 at, Color color)
    {
        var shelf = new Node("shelf", stage) { LocalPosition = new(at, 0) };
        var field = new Vector2(height * Wide, height * 1.3f);
        var size = new Vector2((pairs * field.X) + 36, field.Y + 36);
        shelf.Picture(Rack(size, color), default, size.Y, order: 10);
        return shelf.Add<PairShelf>(own =>
        {
            own._height = height;
            foreach (var place in Arrange.Row(pairs, field.X))
                own._places.Add(shelf.Picture(Field(field - new Vector2(14), color), place, field.Y - 14, order: 11).Node);
        });
    }

    /// <summary>Lets a pair, or one that is alone, jump to the next place. Ends when it lies there.</summary>
    public async Task Take(CancellationToken token, params IReadOnlyList<Node> things)
    {
        var place = _places[_taken++];
        foreach (var (i, thing) in things.Index())
        {
            var picture = thing.Get<SpriteRenderer>()!.LocalBounds;
            var size = MathF.Min(_height / picture.Height, _height / picture.Width) * 0.96f;
            // The second one is for the other foot, and looks at the first.
            thing.LocalScale = new(i == 0 ? 1 : -1, 1, 1);
            thing.ScaleTo(new Vector3(i == 0 ? size : -size, size, 1), FlySeconds);
            thing.JumpTo(place.Position + new Vector3((i - 0.5f) * _height * 0.95f, 0, 0), JumpHeight, FlySeconds);
        }
        await Wait.Seconds(FlySeconds, token);
        foreach (var (i, thing) in things.Index())
        {
            thing.SetParent(place);
            foreach (var renderer in thing.FindAll<Renderer>())
                renderer.SortingOrder = Order + i;
        }
        place.Pulse(1.08f);
    }

    private static Picture Rack(Vector2 size, Color color) => Picture.Draw($"pair shelf {size} {color}", size.X, size.Y, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, size), 34), color.Darker(0.25f));
        p.Fill(Shape.Box(Rect.Around(new(0, 6), size - new Vector2(0, 12)), 34), color);
    });

    private static Picture Field(Vector2 size, Color color) => Picture.Draw($"pair field {size} {color}", size.X, size.Y, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, size), 24), color.Darker(0.12f));
        p.Fill(Shape.Box(Rect.Around(new(0, -5), size - new Vector2(0, 10)), 24), Color.Lerp(color, Color.White, 0.72f));
    });
}

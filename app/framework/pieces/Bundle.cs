namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Equal things that are taken as one: they lie close together on a ground of their own. Each is a node.</summary>
public sealed class Bundle : Component
{
    private const float Closeness = 0.98f, Margin = 0.28f;

    private SpriteRenderer _ground = null!;
    private IReadOnlyList<Vector2> _places = [];

    /// <summary>The things, from the upper left.</summary>
    public IReadOnlyList<Node> Items { get; private set; } = [];

    /// <summary>What it covers, for colliders and drop places.</summary>
    public Vector2 Size { get; private set; }

    internal static Bundle Add(Node parent, Picture picture, int count, Vector2 at, float height, Color color, int order)
    {
        var bundle = new Node($"{count} {picture.Name}", parent) { LocalPosition = new(at, 0) }.Add<Bundle>();
        var width = MathF.Max(height * 0.6f, height * picture.Size.X / picture.Size.Y);
        var places = bundle._places = Places(count, new Vector2(width, height) * Closeness);
        bundle.Size = new Vector2(places.Max(static place => place.X) * 2, places.Max(static place => place.Y) * 2) + new Vector2(width, height) + new Vector2(height * Margin);
        var ground = Ground(bundle.Size, color);
        bundle._ground = bundle.Node.Picture(ground, Vector2.Zero, order: order);
        bundle.Items = [.. places.Select(place => bundle.Node.Picture(picture, place, height, order + 1).Node)];
        return bundle;
    }

    /// <summary>Lets the things go: the ground fades, and they are free to move.</summary>
    public Tween Untie(float seconds = 0.3f) => _ground.FadeTo(0, seconds);

    public Tween Tie(float seconds = 0.3f) => _ground.FadeTo(1, seconds);

    /// <summary>The things come back to their places, wherever they have been meanwhile.</summary>
    public void Gather(float seconds = 0.3f)
    {
        foreach (var (thing, place) in Items.Zip(_places))
        {
            thing.MoveLocalTo(place, seconds).Ease(Ease.InOutQuad);
            thing.ScaleTo(1, seconds);
        }
    }

    /// <summary>Up to three in one row, more in two; with an odd number the lower row has one less.</summary>
    private static Vector2[] Places(int count, Vector2 step)
    {
        var first = count <= 3 ? count : (count + 1) / 2;
        return [.. Enumerable.Range(0, count).Select(i =>
        {
            var (row, column, inRow) = i < first ? (0, i, first) : (1, i - first, count - first);
            return new Vector2(column - ((inRow - 1) / 2f), count == first ? 0 : 0.5f - row) * step;
        })];
    }

    private static Picture Ground(Vector2 size, Color color) => Engine.Picture.Draw($"ground {size} {color}", size.X + 24, size.Y + 24, p =>
    {
        var radius = MathF.Min(size.X, size.Y) * 0.3f;
        p.Fill(Shape.Box(Rect.Around(new(0, -4), size + new Vector2(6)), radius), color.Darker(0.18f));
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, size + new Vector2(6)), radius), color);
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, size - new Vector2(10)), radius - 6), Color.Lerp(color, Color.White, 0.82f));
    });
}

namespace Tovana.Contents.Coding.C0665;

/// <summary>A building on which patterns of light are shown, and in which it can be light, too.</summary>
public sealed class C0665_Building : Component
{
    private const int WallOrder = 4, LinesOrder = 8;

    private static readonly Color s_dark = Color.Rgb(0x858BB8);

    /// <summary>What is seen when there is light behind the windows.</summary>
    public Node lightObj = null!;

    private SpriteRenderer _wall = null!;

    /// <summary>Where light can be thrown on it.</summary>
    public Sprite Front { get; private set; } = null!;

    internal static C0665_Building Add(Node city, Landmark look, Vector2 at)
    {
        var node = new Node("building", city) { LocalPosition = new(at, 0) };
        return node.Add<C0665_Building>(own =>
        {
            own._wall = node.Picture(look.Wall, default, order: WallOrder);
            node.Picture(look.Lines, default, order: LinesOrder);
            own.lightObj = node.Picture(look.Windows, default, order: LinesOrder + 1).Node;
            // At once: a building is woken only when its turn comes.
            own.lightObj.IsSwitchedOn = false;
            own.Front = new(look.Front);
        });
    }

    public void SetActiveLightObj(bool active) => lightObj.IsSwitchedOn = active;

    /// <summary>Nothing shines on it any more.</summary>
    public void Darken(float seconds) => _wall.ColorTo(s_dark, seconds);
}

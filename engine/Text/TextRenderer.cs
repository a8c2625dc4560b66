/*
 * Places one text block in the world: the block holds text and style, lays them out and draws,
 * while the renderer adds the area around the node, the tint and the way from screen to node. The
 * block takes its fonts from the current game when the renderer is created, so a game must be
 * current by then.
 */
namespace Tovana.Engine;

/// <summary>Shows a text in the world.</summary>
public sealed class TextRenderer : Renderer, IText, IDisposable
{
    private readonly TextBlock _block = new(Game.Current.Fonts);

    [Setting] public string Text { get => _block.Text; set => _block.Text = value; }
    [Setting] public TextStyle Style { get => _block.Style; set => _block.Style = value; }
    public int LetterCount => _block.LetterCount;
    public int ShownLetters { get => _block.ShownLetters; set => _block.ShownLetters = value; }

    /// <summary>The area in which it stands, around the node's place.</summary>
    public Vector2 Area { get; set; } = new(600, 200);

    public Vector2 PreferredSize => _block.PreferredSize;

    public override Rect LocalBounds => Rect.Around(Vector2.Zero, Area);

    protected override Rect SeenLocalBounds => Text.Length > 0 ? _block.In(Area).AreaIn(LocalBounds) : default;

    public string? LinkAt(Vector2 screenPoint)
    {
        if (Game.Screen.MainCamera is not { } camera)
            return null;
        // The block expects a point in the node's own space, so the screen point is first taken
        // into the world at the node's depth.
        var point = Node.ToLocal(camera.ScreenToWorld(screenPoint, Node.Position.Z));
        return _block.In(Area).LinkAt(new Vector2(point.X, point.Y), LocalBounds);
    }

    public void Dispose() => _block.Dispose();

    protected internal override void Draw(Painter painter)
    {
        painter.Tint = Color;
        _block.Draw(painter, LocalBounds);
    }
}

namespace Tovana.Engine;

/// <summary>Shows a text on a canvas, within its node's rectangle.</summary>
public sealed class TextGraphic : Graphic, IText, IDisposable
{
    private readonly TextBlock _block = new(Game.Current.Fonts);

    public TextGraphic() => IsTarget = false;

    [Setting]
    public string Text
    {
        get => _block.Text;
        set
        {
            _block.Text = value;
            FollowContent();
        }
    }

    [Setting]
    public TextStyle Style
    {
        get => _block.Style;
        set
        {
            _block.Style = value;
            FollowContent();
        }
    }

    public int LetterCount => _block.LetterCount;
    public int ShownLetters { get => _block.ShownLetters; set => _block.ShownLetters = value; }

    public Vector2 PreferredSize => _block.PreferredSize;

    public override Vector2 NaturalSize => PreferredSize;

    public string? LinkAt(Vector2 screenPoint)
    {
        var point = Node.ToLocal(Canvas?.ShownBy?.ScreenToWorld(screenPoint, Node.Position.Z) ?? new Vector3(screenPoint, 0));
        return _block.In(Rect.Size).LinkAt(new Vector2(point.X, point.Y), Rect.Rect);
    }

    public void Dispose() => _block.Dispose();

    protected internal override void Draw(Painter painter, Rect area) => _block.Draw(painter, area);
}

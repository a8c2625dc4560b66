namespace Tovana.Engine;

/// <summary>
/// Builds interfaces in code that reads like the picture:
/// <c>canvas.Image(sprite).Place(Corner.TopLeft, new(40, -40), new(120, 120))</c>.
/// </summary>
public static class UiNodes
{
    /// <summary>A canvas as large as the screen.</summary>
    public static Canvas Canvas(string name, CanvasMode mode = CanvasMode.Camera, int order = 0, Node? parent = null)
    {
        var node = new Node(name, parent) { Layer = Layers.Interface };
        var canvas = node.Add<Canvas>(canvas => (canvas.Mode, canvas.SortingOrder) = (mode, order));
        node.Add<CanvasCaster>();
        return canvas;
    }

    /// <summary>An empty rectangle that holds others.</summary>
    public static UiRect Box(this Component parent, string name = "Box") => new Node(name, parent.Node).Add<UiRect>();

    /// <summary>A sprite at its own size.</summary>
    public static Image Image(this Component parent, Sprite sprite, string name = "")
    {
        var image = new Node(name.Length > 0 ? name : sprite.Name, parent.Node).Add<Image>(image => image.Sprite = sprite);
        image.SetNaturalSize();
        return image;
    }

    /// <summary>A plain area with round corners.</summary>
    public static Image Panel(this Component parent, Color color, float radius = 0, string name = "Panel") =>
        new Node(name, parent.Node).Add<Image>(image => (image.Color, image.CornerRadius) = (color, radius));

    /// <summary>A text in the middle of its rectangle.</summary>
    public static TextGraphic Text(this Component parent, string text, float size = 48, Color? color = null, string name = "Text") =>
        new Node(name, parent.Node).Add<TextGraphic>(graphic =>
            (graphic.Text, graphic.Style) = (text, new TextStyle { Size = size, Color = color ?? Color.Rgb(0x3B2F63) }));

    /// <summary>Makes it answer to clicks.</summary>
    public static Button Button(this Graphic graphic, Action? clicked = null)
    {
        var button = graphic.Node.GetOrAdd<Button>();
        if (clicked is not null)
            button.Clicks.Subscribe(_ => clicked()).AddTo(button);
        return button;
    }

    /// <summary>Stands at a point of the parent, moved by a distance.</summary>
    public static T Place<T>(this T graphic, Vector2 anchor, Vector2 position = default, Vector2? size = null) where T : Graphic
    {
        graphic.Rect.Place(anchor, position, size);
        return graphic;
    }

    /// <summary>Fills the parent but for these edges.</summary>
    public static T Fill<T>(this T graphic, float left = 0, float bottom = 0, float right = 0, float top = 0) where T : Graphic
    {
        graphic.Rect.Fill(left, bottom, right, top);
        return graphic;
    }
}

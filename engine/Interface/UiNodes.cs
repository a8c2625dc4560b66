namespace Tovana.Engine;

/// <summary>
/// Builds interfaces in code that reads like the picture:
/// <c>canvas.Image(sprite).Place(Corner.TopLeft, new(40, -40), new(120, 120))</c>.
/// </summary>
public static class UiNodes
{
    /// <summary>The colour of texts that name none.</summary>
    public static Color Ink { get; } = Color.Rgb(0x3B2F63);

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
        new Node(name, parent.Node).Add<TextGraphic>(graphic => (graphic.Text, graphic.Style) = (text, new TextStyle { Size = size, Color = color ?? Ink }));

    /// <summary>Puts what is built in it side by side.</summary>
    public static LineLayout Row(this Component parent, float spacing = 0, string name = "Row") =>
        parent.Box(name).Node.Add<LineLayout>(line => line.Spacing = spacing);

    /// <summary>Puts what is built in it one below the other.</summary>
    public static LineLayout Column(this Component parent, float spacing = 0, string name = "Column") =>
        parent.Box(name).Node.Add<LineLayout>(line => (line.Spacing, line.IsVertical) = (spacing, true));

    /// <summary>Puts what is built in it into rows of cells of one size.</summary>
    public static GridLayout Grid(this Component parent, int columns, Vector2 cell, Vector2 spacing = default, string name = "Grid") =>
        parent.Box(name).Node.Add<GridLayout>(grid => (grid.Columns, grid.Cell, grid.Spacing) = (columns, cell, spacing));

    /// <summary>Makes it answer to clicks.</summary>
    public static Button Button(this Graphic graphic, Action? clicked = null)
    {
        var button = graphic.Node.GetOrAdd<Button>();
        if (clicked is not null)
            button.Clicks.Subscribe(_ => clicked()).AddTo(button);
        return button;
    }

    /// <summary>Stands at a point of the parent, from (0, 0) at its lower left to (1, 1), moved by a distance.</summary>
    public static T Place<T>(this T part, Vector2 anchor, Vector2 position = default, Vector2? size = null) where T : IUiPart
    {
        part.Rect.Stand(anchor, position, size);
        return part;
    }

    /// <summary>Fills the parent but for these edges.</summary>
    public static T Fill<T>(this T part, float left = 0, float bottom = 0, float right = 0, float top = 0) where T : IUiPart
    {
        part.Rect.Span(Corner.BottomLeft, Corner.TopRight, new Vector2(left, bottom), new Vector2(-right, -top));
        return part;
    }

    /// <summary>Is as large as its content in the layout around it: a text as its letters, an image as its sprite.</summary>
    public static T Natural<T>(this T graphic) where T : Graphic
    {
        graphic.Node.GetOrAdd<LayoutElement>().IsNatural = true;
        return graphic;
    }

    /// <summary>Shows itself and all below it only within its own rectangle.</summary>
    public static T Masked<T>(this T part, float cornerRadius = 0) where T : IUiPart
    {
        part.Rect.Node.GetOrAdd<RectMask>().CornerRadius = cornerRadius;
        return part;
    }
}

namespace Tovana.Stock;

/// <summary>What sprites can do in the world: hide behind masks, fade in groups, change their look, fill an area, show another camera's view.</summary>
internal static class LayerSheet
{
    private const int Columns = 5;
    private const float Column = 460, Row = 400, CardWidth = 420, CardHeight = 350;

    private static readonly Color s_cream = Color.Rgb(0xFFF1DA), s_violet = Color.Rgb(0x6C63FF), s_sky = Color.Rgb(0x9ADCF7), s_orange = Color.Rgb(0xFF8A3D);
    private static readonly (string Title, Action<Node> Fill)[] s_cards =
    [
        ("Inside a mask", static card => Masked(card, Masking.Inside)),
        ("Outside a mask", static card => Masked(card, Masking.Outside)),
        ("Faded one by one, and as a group", Faded),
        ("Grey, outlined, in one colour", Filtered),
        ("Stretched, sliced, tiled", Filled),
        ("Another camera: far is small", static card => Watched(card, 50)),
        ("Another camera: far is as large", static card => Watched(card, null)),
        ("Turned and mirrored", Turned),
        ("A line is one thing", Drawn),
        ("A trail", Gone),
    ];

    public static Picture Draw(string[] words)
    {
        var game = Game.Current;
        game.Screen.FixAspect((Columns + 0.1f) * Column / (2 * Row));
        new Node("Camera").Add<Camera>(camera => (camera.Size, camera.Background, camera.Layers) = (Row, s_cream, ~Layers.Mask(Layers.Interface)));
        for (var i = 0; i < 4; i++)
            Show(null, Pictures.Get("red apple"), new Vector2((i - 1.5f) * 120, (i * 30) - 50), 0.6f, i * 300).Node.Layer = Layers.Interface;
        for (var i = 0; i < s_cards.Length; i++)
            Card(s_cards[i].Title, new Vector2(((i % Columns) - (Columns / 2)) * Column, (0.5f - (i / Columns)) * Row), s_cards[i].Fill);
        for (var i = 0; i < 40; i++)
            game.Step();
        return Sheets.Photograph(game, "layers");
    }

    private static void Card(string title, Vector2 place, Action<Node> fill)
    {
        var card = new Node(title) { Position = new Vector3(place, 0) };
        card.Add<SortingGroup>();
        Show(card, Picture.Draw("card", CardWidth, CardHeight, static p =>
        {
            var shape = Shape.Box(Rect.Around(Vector2.Zero, new Vector2(CardWidth - 40, CardHeight - 40)), 32);
            p.Shadow(shape, Color.Rgb(0x2B2247, 0.2f), 24, 0, -8);
            p.Fill(shape, Color.White);
        }), default);
        var text = new Node("Title", card) { LocalPosition = new Vector3(0, -130, 0) }.Add<TextRenderer>();
        (text.Text, text.SortingOrder) = (title, 1);
        text.Style = text.Style with { Size = 22, Color = Color.Rgb(0x2B2247) };
        fill(card);
    }

    private static void Masked(Node card, Masking masking)
    {
        var hole = new Node("Hole", card) { LocalPosition = new Vector3(0, 20, 0) }.Add<SpriteMask>();
        hole.Sprite = new Sprite(Picture.Draw("hole", 200, 200, static p => p.Fill(Shape.Circle(100), Color.White)));
        Show(card, Picture.Draw("sky", 300, 220, static p => p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new Vector2(300, 220)), 24), s_sky)), new Vector2(0, 20)).Masking = masking;
        Show(card, Pictures.Get("giraffe"), new Vector2(50, 20)).Masking = masking;
    }

    private static void Faded(Node card)
    {
        var group = new Node("Group", card) { LocalPosition = new Vector3(90, 0, 0) };
        group.Add<SortingGroup>().Alpha = 0.5f;
        for (var i = 0; i < 3; i++)
        {
            var place = new Vector2((i - 1) * 30, 20 + ((i - 1) * 30));
            Show(card, Pictures.Get("green apple"), place - new Vector2(90, 0), 0.6f).Color = Color.White.WithAlpha(0.5f);
            Show(group, Pictures.Get("green apple"), place, 0.6f);
        }
    }

    private static void Filtered(Node card)
    {
        PictureFilter[] filters = [PictureFilter.Grey, PictureFilter.Outline(s_violet, 8), PictureFilter.Silhouette(s_orange)];
        for (var i = 0; i < filters.Length; i++)
            Show(card, Pictures.Get("tiger face"), new Vector2((i - 1) * 120, 20), 0.5f).Filter = filters[i];
    }

    private static void Filled(Node card)
    {
        var frame = Picture.Draw("frame", 48, 48, static p =>
        {
            p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new Vector2(48)), 16), s_violet);
            p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new Vector2(32)), 8), s_sky);
        });
        foreach (var mode in Enum.GetValues<SpriteMode>())
        {
            var box = Show(card, frame, new Vector2(((int)mode - 1) * 120, 20));
            (box.Sprite, box.Mode, box.Size) = (new Sprite(frame) { Border = new Vector4(16) }, mode, new Vector2(96, 192));
        }
    }

    /// <summary>What a camera of its own sees of the apples, of which each stands behind the one before.</summary>
    private static void Watched(Node card, float? fieldOfView)
    {
        var surface = new BitmapSurface(320, 200);
        var camera = new Node("Camera", card) { Position = new Vector3(0, 0, -500) }.Add<Camera>();
        (camera.FieldOfView, camera.Size, camera.Background) = (fieldOfView, 200, s_sky);
        (camera.Layers, camera.Target) = (Layers.Mask(Layers.Interface), surface);
        Show(card, default(Picture), new Vector2(0, 20)).Sprite = new Sprite(surface.Texture);
    }

    private static void Turned(Node card)
    {
        for (var i = 0; i < 4; i++)
        {
            var fish = Show(card, Pictures.Get("tropical fish"), new Vector2((i % 2 * 150) - 75, 70 - (i / 2 * 110)), 0.5f);
            (fish.FlipX, fish.FlipY) = (i % 2 == 1, i / 2 == 1);
            fish.Node.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, 0.3f);
        }
    }

    private static void Drawn(Node card)
    {
        var line = new Node("Line", card).Add<LineRenderer>();
        (line.FollowsNode, line.StartWidth, line.EndWidth, line.Color) = (true, 8, 32, s_violet.WithAlpha(0.5f));
        line.SetPoints([.. Enumerable.Range(0, 6).Select(static i => new Vector3(MathF.Sin(i * 0.8f * MathF.PI) * 95, 20 + (MathF.Cos(i * 0.8f * MathF.PI) * 95), 0))]);
    }

    private static void Gone(Node card)
    {
        var middle = new Node("Middle", card) { LocalPosition = new Vector3(0, 20, 0) };
        var bee = Show(middle, Pictures.Get("honeybee"), new Vector2(100, 0), 0.4f);
        bee.SortingOrder = 1;
        var trail = bee.Node.Add<TrailRenderer>();
        (trail.Color, trail.StartWidth, trail.EndWidth) = (s_orange, 0, 30);
        middle.SpinBy(300, 0.6f);
    }

    private static SpriteRenderer Show(Node? parent, Picture? picture, Vector2 place, float scale = 1, float z = 0)
    {
        var node = new Node("Sprite", parent) { LocalPosition = new Vector3(place, z), LocalScale = new Vector3(scale) };
        return node.Add<SpriteRenderer>(renderer => renderer.Sprite = picture is null ? null : new Sprite(picture));
    }
}

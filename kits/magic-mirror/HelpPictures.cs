namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>What a <see cref="PlavoFaceRecognition_HelpPopup"/> is made of: above what the computer sees, below who stands before it.</summary>
internal static class HelpPictures
{
    /// <summary>Where one stands, and how tall.</summary>
    public const float Floor = -246, ChildHeight = 138;

    private const float Width = 580, Height = 590, ScreenWidth = 380, ScreenHeight = 270, RingSize = 150, SeenHeight = 235, HeadAt = 0.7f;

    private static readonly Vector2 s_screen = new(-58, 100), s_head = new(0, 32), s_eye = new(-178, -152);

    public static Picture Panel { get; } = Picture.Draw("help before a camera", Width + 60, Height + 60, static p =>
    {
        var board = Things.Board(Width, Height);
        p.Draw(board, Rect.Around(default, board.Size));
        var edge = Craft.Box(s_screen.X, s_screen.Y, ScreenWidth + 34, ScreenHeight + 34, 34);
        p.Solid(edge, Color.Rgb(0x4E4A68), 8);
        // What the camera sees of whoever stands there.
        p.Fill(Shape.Polygon(s_eye, new(250, -62), new(250, Floor)), Color.Rgb(0xFFD84D, 0.5f));
        p.Fill(Craft.Box(0, Floor - 6, 530, 12, 6), Colors.Wood);
        p.Fill(Craft.Box(-215, -197, 100, 10, 5), Colors.Wood);
        foreach (var x in new[] { -252, -178 })
            p.Fill(Craft.Box(x, -222, 10, 50, 4), Colors.Wood);
        p.Fill(Craft.Box(-200, -188, 64, 8, 4), Color.Rgb(0x4E4A68));
        p.At(Craft.Turned(-238, -162, 14), static p => p.Fill(Craft.Box(0, 0, 9, 58, 4), Color.Rgb(0x4E4A68)));
    });

    /// <summary>Puts the computer's screen onto the panel, with somebody in it whose size tells how near it is, and the ring for its head.</summary>
    public static (Node Zoom, SkeletonRenderer Child, SpriteRenderer Ring) AddScreen(Node panel, SkeletonData child, int order, Picture ring)
    {
        var glass = new Node("screen", panel) { LocalPosition = new(s_screen, 0) };
        glass.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        glass.Add<SpriteMask>(static mask => mask.Sprite = new Sprite(s_glass));
        glass.Picture(s_glass, default).Masking = Masking.Inside;
        var zoom = new Node("seen", glass) { LocalPosition = new(s_head, 0) };
        var seen = zoom.Figure(child, new(0, -SeenHeight * HeadAt), order: 1, height: SeenHeight);
        seen.Masking = Masking.Inside;
        return (zoom, seen, glass.Picture(ring, s_head, RingSize, order: 2));
    }

    private static readonly Picture s_glass = Picture.Draw("what a computer sees", ScreenWidth, ScreenHeight, static p => p.Fill(Craft.Box(0, 0, ScreenWidth, ScreenHeight, 22), Color.Rgb(0x8CC6DD)));
}

/*
 * Tries textures made from a card, a webcam and areas of the screen, with a sprite called album to
 * show them. Each table makes its album first, and buttons that create a new texture hand it to
 * Show, which disposes of the one before and fits the sprite to a fixed height. Tinting and the
 * blue corner work on the texture that is already on show and leave Show out.
 */
namespace Tovana.SchoolDebug.Kits;

/// <content>Pictures that are made from others, and areas of the screen.</content>
public sealed partial class TT484Scene
{
    private static IEnumerable<(string Name, Action<KitStage> Show)> Pictured =>
    [
        ("TextureUtils", ShowPainting),
        ("TextureUtils: cameras", ShowCamera),
        ("RectUtils and CameraUtils", ShowAreas),
    ];

    private static void ShowPainting(KitStage stage)
    {
        var album = Album(stage);
        // Gives the album its first picture, since the buttons read album.Sprite! and would fail
        // on null.
        Reset();
        stage.Button("to the right", () => Put(static photo => TextureUtils.CreateRotatedTexture(photo, clockwise: true)));
        stage.Button("to the left", () => Put(static photo => TextureUtils.CreateRotatedTexture(photo, clockwise: false)));
        // Halves both sides but stops at 8: a side of 20 becomes 10, then 8, and stays there, so
        // repeated clicks can't bring it to 0.
        stage.Button("coarser", () => Put(static photo => TextureUtils.CreateResizedTexture(photo, Math.Max(8, photo.Width / 2), Math.Max(8, photo.Height / 2))));
        stage.Button("in green light", () => TextureUtils.FillWithTintColor(album.Sprite!.Texture!, Colors.Green.Lighter(0.5f)));
        stage.Button("with a blue corner", () =>
        {
            var photo = album.Sprite!.Texture!;
            // Only a source for the copy, so it is disposed at the end of the click, while the
            // album keeps its own texture.
            using var blue = TextureUtils.CreateTextureWithColor(photo.Width / 3, photo.Height / 3, Colors.Blue);
            TextureUtils.CopyTexture(blue, new(0, 0, blue.Width, blue.Height), photo);
        });
        stage.Button("as at first", Reset);

        // Draws the card anew each time, because Show disposes of the earlier texture and the
        // buttons may have painted on it.
        void Reset() => Show(album, Things.Card("7", Colors.Orange).ToTexture());

        // The argument is worked out before Show is entered, so make still reads a living texture.
        void Put(Func<Texture, Texture> make) => Show(album, make(album.Sprite!.Texture!));
    }

    private static void ShowCamera(KitStage stage)
    {
        var (album, eye) = (Album(stage), new Webcam().AddTo(stage.Table));
        stage.Text = eye.Play() ? "What does the camera see?" : "There is no camera.";
        stage.Button("a picture", () => Show(album, TextureUtils.CreateTexture2DFromWebcamTexture(eye)));
        stage.Button("a small one", () => Show(album, TextureUtils.CreateResizedTextureWithWebCamTexture(eye, 160, 90)));
        stage.Button("mirrored", () => Show(album, TextureUtils.CreateTexture2DForCorvyAPIFromWebcamTexture(eye, (640, 360), TextureUtils.EFlipAxis.FlipX)));
        stage.Button("half as large, upside down", () => Show(album, TextureUtils.CreateTexture2DForCorvyAPIFromWebcamTexture(eye, new Vector2(0.5f), TextureUtils.EFlipAxis.FlipY)));
    }

    private static void ShowAreas(KitStage stage)
    {
        var album = Album(stage);
        album.Node.LocalPosition = new(550, -190, 0);
        var (still, moved) = (Frame(Colors.Blue, new(-150, 0)), Frame(Colors.Orange, new(-30, 90)));
        stage.Thing("rabbit", -150, size: 200);
        // Both frames are 260 wide on the board. With orange at -30 they share 260 - 120 = 140
        // across and 260 - 90 = 170 in height; from x = 110 on they share nothing.
        stage.Slide("the orange frame is at", -400, 300, -30, x =>
        {
            moved.AnchoredPosition = moved.AnchoredPosition with { X = x };
            var (one, other) = (UIUtils.GetWorldRect(still), UIUtils.GetWorldRect(moved));
            stage.Text = RectUtils.CalculateOverlappingArea(one, other, out var common) ? $"They have {common.Size:0} in common." : "They have nothing in common.";
        });
        stage.Button("a picture of the blue frame", () => Show(album, CameraUtils.CaptureScreenArea(stage.Game.Screen.MainCamera!, still)));
        stage.Button("of the left half of the screen", () => Show(album, CameraUtils.CaptureScreenArea(stage.Game.Screen.MainCamera!, RectUtils.ToRect(new(0, 0, (int)stage.Game.Screen.Width / 2, (int)Screen.Height)))));
        stage.Button("how large is the screen?", () => stage.Text = $"{UIUtils.GetScreenWidth(still):0} x {UIUtils.GetScreenHeight(still):0}, and so much of the orange frame is right of the middle: {RectUtils.ClampRect(UIUtils.GetWorldRect(moved), Vector2.Zero, new(900)).Size:0}");

        UiRect Frame(Color color, Vector2 at) => stage.Board.Panel(color.WithAlpha(0.25f), 10).Place(Corner.Middle, at, new(260)).Rect;
    }

    private static SpriteRenderer Album(KitStage stage) => new Node("album", stage.Table) { LocalPosition = new(s_middle, 0) }.Add<SpriteRenderer>(static photo => photo.SortingOrder = 20);

    /// <summary>In place of the picture before, as high as that.</summary>
    private static void Show(SpriteRenderer album, Texture picture)
    {
        const float Height = 420;
        // The picture before is released here, so the new one must be another texture. On the
        // first call there is no sprite and the null checks skip this. Height is a float, so 640
        // by 360 becomes about 746.7 by 420 without whole-number division.
        album.Sprite?.Texture?.Dispose();
        (album.Sprite, album.Size) = (new(picture), new(Height * picture.Width / picture.Height, Height));
    }
}

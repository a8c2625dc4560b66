namespace Tovana.Contents.Logic.LD604;

/// <summary>A photo of a part of the picture, and the hole where it is missing.</summary>
public sealed class LD604_Piece : Component
{
    public const float Size = 210;

    private const float Border = 12, Rounding = 22;
    private const int HoleOrder = 60, PieceOrder = 90;

    private static readonly Picture s_border = Picture.Draw("border of a photo", Size + (2 * Border), Size + (2 * Border), static p =>
    {
        p.Stroke(Craft.Box(0, 0, Size, Size, Rounding), Color.White, 2 * Border);
        p.Stroke(Craft.Box(0, 0, Size + (2 * Border) - 3, Size + (2 * Border) - 3, Rounding + Border), Colors.Ink.WithAlpha(0.25f), 3);
    });

    private static readonly Picture s_hole = Picture.Draw("hole in a picture", Size, Size, static p =>
    {
        p.Fill(Craft.Box(0, 0, Size, Size, Rounding), Color.Rgb(0x6C6288));
        p.Fill(Craft.Box(0, -6, Size - 14, Size - 20, Rounding - 6), Color.Rgb(0x8A80A8));
        foreach (var turn in new[] { 0, 90, 180, 270 })
            p.At(Craft.Turned(0, 0, turn), static p =>
            {
                foreach (var x in new[] { -70, -35, 0, 35, 70 })
                    p.Fill(Craft.Box(x, (Size / 2) - 12, 20, 7, 3), Color.White.WithAlpha(0.8f));
            });
    });

    private SpriteRenderer _photo = null!;
    private Texture? _picture;

    public DropPlace Hole { get; private set; } = null!;

    /// <summary>What is said when it is laid elsewhere.</summary>
    public string Reason { get; private set; } = "";

    /// <param name="stage">Where the picture is.</param>
    /// <param name="hole">The middle of what is missing.</param>
    /// <param name="tray">Where the piece waits.</param>
    /// <param name="reason">What is said when it is laid elsewhere.</param>
    public static LD604_Piece Add(Node stage, Vector2 hole, Vector2 tray, string reason)
    {
        var node = new Node("piece", stage) { LocalPosition = new(tray, 0) };
        var piece = node.Add<LD604_Piece>();
        piece._photo = node.Add<SpriteRenderer>(static photo => (photo.SortingLayer, photo.SortingOrder) = (SortingLayers.Object, PieceOrder));
        node.Picture(s_border, Vector2.Zero, order: PieceOrder + 1);
        node.Area(new(Size));
        var place = stage.Picture(s_hole, hole, Size, HoleOrder).Node;
        place.Area(new(Size));
        (piece.Hole, piece.Reason) = (place.Add<DropPlace>(), reason);
        place.IsSwitchedOn = false;
        return piece;
    }

    /// <summary>Takes the photo: all must be there that shall be on it, and nothing else.</summary>
    public void Take(Camera camera)
    {
        _picture?.Dispose();
        _picture = CameraUtils.CaptureArea(camera, Hole.Node, new(Size));
        _photo.Sprite = new Sprite(_picture) { PixelsPerUnit = _picture.Height / Size };
    }

    /// <summary>The picture is whole again here.</summary>
    public void Vanish() => (Node.IsSwitchedOn, Hole.Node.IsSwitchedOn) = (false, false);

    protected override void OnDestroy()
    {
        _photo.Sprite = null;
        _picture?.Dispose();
    }
}

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

/// <summary>A photo of what the child has made, in a frame that fits around it. Without a photo there is no frame.</summary>
public sealed class FramedPhoto : Component
{
    private static readonly Vector4 s_border = new(74);

    public SpriteRenderer photoRenderer = null!, photoFrameRenderer = null!;

    public static FramedPhoto Add(Node parent, Vector2 at, int order = 0, Color? color = null)
    {
        var node = new Node("photo", parent, active: false) { LocalPosition = new(at, 0) };
        var picture = Things.Frame(color: color);
        var frame = node.Picture(picture, Vector2.Zero, order: order + 1);
        (frame.Sprite, frame.Mode) = (new Sprite(picture) { Border = s_border }, SpriteMode.Sliced);
        return node.Add<FramedPhoto>(own => (own.photoFrameRenderer, own.photoRenderer) = (frame, node.Picture(picture, Vector2.Zero, 1, order)));
    }

    /// <summary>Shows it as high as this, whatever the shape of the screen was.</summary>
    public void Show(Texture photo, float height)
    {
        Node.IsSwitchedOn = true;
        photoRenderer.Sprite = new Sprite(photo);
        var size = new Vector2(photo.Width, photo.Height) * (height / photo.Height);
        photoRenderer.Size = size;
        // The inner edge of the frame lies over that of the photo.
        photoFrameRenderer.Size = size + new Vector2(s_border.X + s_border.Z, s_border.Y + s_border.W) - new Vector2(36);
    }
}

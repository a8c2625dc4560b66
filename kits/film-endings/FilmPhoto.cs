using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.Common.Plavo.Lecture.Exp;

/// <summary>The photo that the child has kept, in its frame over a later film. Where none was taken, nothing comes.</summary>
public sealed class FilmPhoto : Component
{
    private const float Tilt = -4, GoSeconds = 0.6f, HeightAside = 220, Small = 280;

    /// <summary>Beside the marks of the mission and the button that closes it, on narrow screens, too.</summary>
    private static readonly Vector2 s_left = new(-565, 400), s_right = new(400, 290);

    private Texture? _photo;
    private SpriteRenderer _picture = null!;
    private float _height;

    /// <param name="parent">A layer over the films.</param>
    /// <param name="at">Its middle.</param>
    /// <param name="height">That of the whole instant photo.</param>
    public static FilmPhoto Add(Node parent, Vector2 at, float height, int order = 0)
    {
        var node = new Node("photo", parent, active: false) { LocalPosition = new(at, 0), LocalAngles = new(0, 0, Tilt) };
        var picture = node.Add<SpriteRenderer>(own => (own.SortingLayer, own.SortingOrder) = (SortingLayers.Object, order));
        return node.Add<FilmPhoto>(photo => (photo._picture, photo._height) = (picture, height));
    }

    public void Show()
    {
        if (Node.FindAbove<ShareData>() is not IImageSaveWorkerShareData { ImageSaveWorker: var album } || !album.CreateTexture(out var photo))
            return;
        _photo?.Dispose();
        _photo = photo;
        _picture.Sprite = new Sprite(photo) { PixelsPerUnit = photo.Height / _height };
        Node.IsSwitchedOn = true;
        Node.PopUp();
    }

    /// <summary>Stays in sight until the end, small and above all heads. One that is small already stays where it is.</summary>
    /// <param name="isRight">Whether it goes to the right, and not to the left.</param>
    public void PutAside(bool isRight)
    {
        if (_height > Small)
            Hang(isRight ? s_right : s_left, HeightAside);
    }

    /// <summary>Stays in sight where somebody has hung it up.</summary>
    /// <param name="at">Its middle.</param>
    /// <param name="height">So high it is there.</param>
    public void Hang(Vector2 at, float height)
    {
        if (!Node.IsActive)
            return;
        Node.MoveLocalTo(at, GoSeconds).Ease(Ease.InOutSine);
        Node.ScaleTo(height / _height, GoSeconds).Ease(Ease.InOutSine);
    }

    protected override void OnDestroy() => _photo?.Dispose();
}

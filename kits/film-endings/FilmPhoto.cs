using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Modules.Common.Plavo.Lecture.Exp;

/// <summary>The photo that the child has kept, in its frame over a later film. Where none was taken, nothing comes.</summary>
public sealed class FilmPhoto : Component
{
    private const float Tilt = -4, GoSeconds = 0.4f;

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

    public void Hide()
    {
        if (Node.IsActive)
            Node.ScaleTo(0, GoSeconds).Ease(Ease.InBack).OnComplete(() => Node.IsSwitchedOn = false);
    }

    protected override void OnDestroy() => _photo?.Dispose();
}

namespace Tovana.Contents.Exp.E0663;

/// <summary>A picture that grows from its foot, as something is printed layer by layer.</summary>
internal sealed class RisingPicture : Component
{
    private static readonly Sprite s_unit = new(Picture.Draw("mask of a layer", 1, 1, static p => p.Fill(Shape.Box(Rect.Around(default, Vector2.One)), Color.White)));

    private Node _mask = null!;
    private Vector2 _size;
    private float _share;

    public static RisingPicture Add(Node parent, Picture picture, int order)
    {
        var node = new Node("print", parent);
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        node.Picture(picture, default).Masking = Masking.Inside;
        var mask = new Node("mask", node);
        mask.Add<SpriteMask>(static mask => mask.Sprite = s_unit);
        return node.Add<RisingPicture>(rising =>
        {
            (rising._mask, rising._size) = (mask, picture.Size);
            rising.Show(0);
        });
    }

    /// <summary>Grows up to this share of its height.</summary>
    public Task Rise(float share, float seconds, CancellationToken token) => Tween.Between(_share, share, seconds, Show).On(Node).Ease(Ease.Linear).Finished(token);

    private void Show(float share)
    {
        _share = share;
        (_mask.LocalScale, _mask.LocalPosition) = (new(_size.X, MathF.Max(1, _size.Y * share), 1), new(0, _size.Y * (share - 1) / 2, 0));
    }
}

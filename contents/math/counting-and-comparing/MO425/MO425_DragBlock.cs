namespace Tovana.Contents.Math.MO425;

/// <summary>A piece of some squares. In the picture it shows what is hidden there.</summary>
public sealed class MO425_DragBlock : LoosePiece
{
    /// <summary>Its squares where it belongs in the picture, or anywhere for a piece too many.</summary>
    public Cells cells = null!;

    public SpriteRenderer image = null!;

    public Node dragNumberObject = null!;

    private Sprite? _blocks;

    /// <summary>Lies in the picture, and shows its part of it. Its number would hide that.</summary>
    public void Cover(Picture part)
    {
        _blocks ??= image.Sprite;
        image.Sprite = new Sprite(part) { PixelsPerUnit = _blocks!.PixelsPerUnit };
        dragNumberObject.IsSwitchedOn = false;
    }

    public void Uncover()
    {
        if (_blocks is not null)
            image.Sprite = _blocks;
        dragNumberObject.IsSwitchedOn = true;
    }
}

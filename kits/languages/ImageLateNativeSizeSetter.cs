namespace Tovana.Common.Script.Global.L10n.Scripts;

/// <summary>Gives an image the size of its new sprite, once the frame has moved everything else.</summary>
public sealed class ImageLateNativeSizeSetter : Component
{
    private bool _isAsked;

    public void SetNativeSizeOnLateUpdate() => _isAsked = true;

    protected override void OnLateUpdate()
    {
        if (!_isAsked)
            return;
        _isAsked = false;
        Node.Get<Graphic>()?.SetNaturalSize();
    }
}

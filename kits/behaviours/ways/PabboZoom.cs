namespace Tovana.Modules.Pabbo;

/// <summary>A camera comes nearer, or goes farther away.</summary>
public sealed class PabboZoom : Way
{
    /// <summary>How much is seen then above and below the middle.</summary>
    public float fSize = Screen.Height / 2;

    protected override Tween Make() => Node.Get<Camera>()!.ZoomTo(fSize, fTime).Ease(Ease.OutSine);
}

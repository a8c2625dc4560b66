namespace Tovana.Modules.Pabbo;

/// <summary>An edge of light around a picture, as long as this is switched on.</summary>
public sealed class PabboOutline : Component
{
    public Color color = Color.White;
    public float width = 8;

    protected override void OnEnable() => Node.Get<Renderer>()!.Filter = PictureFilter.Outline(color, width);

    protected override void OnDisable() => Node.Get<Renderer>()?.Filter = null;
}

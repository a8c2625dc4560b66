namespace Tovana.Modules.Pabbo.Screens;

/// <summary>Lays light and shadow over a scene: what a second camera sees, as large as the screen.</summary>
public sealed class PabboLightBlend : Component
{
    /// <summary>Light is soft: so many units share a pixel.</summary>
    private const float Softness = 3;

    private BitmapSurface _light = null!;

    /// <summary>Sees lights only.</summary>
    public Camera m_camera = null!;

    /// <summary>Shows them over the scene; its colour says how strongly.</summary>
    public SpriteRenderer m_renderer = null!;

    private static int PixelsAcross => (int)(Game.Current.Screen.Width / Softness);

    protected override void OnStart() => Cover();

    /// <summary>However near that camera looks, its picture fills what the scene's own one shows.</summary>
    protected override void OnLateUpdate()
    {
        if (_light.Width != PixelsAcross)
            Cover();
        var view = Game.Screen.MainCamera!;
        m_renderer.Node.Position = view.Node.Position with { Z = m_renderer.Node.Position.Z };
        m_renderer.Node.LocalScale = new(new Vector2(view.HeightAt() / Screen.Height), 1);
    }

    protected override void OnDestroy()
    {
        if (m_camera.IsAlive)
            m_camera.Target = null;
        _light?.Dispose();
    }

    /// <summary>Covers the screen, as wide as it is now.</summary>
    private void Cover()
    {
        var before = _light;
        m_camera.Target = _light = new(PixelsAcross, (int)(Screen.Height / Softness));
        m_renderer.Sprite = new Sprite(_light.Texture) { PixelsPerUnit = 1 / Softness };
        before?.Dispose();
    }
}

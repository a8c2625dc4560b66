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

    protected override void OnStart()
    {
        m_camera.Target = _light = new((int)(Game.Screen.Width / Softness), (int)(Screen.Height / Softness));
        m_renderer.Sprite = new Sprite(_light.Texture) { PixelsPerUnit = 1 / Softness };
    }

    /// <summary>However near that camera looks, its picture fills what the scene's own one shows.</summary>
    protected override void OnLateUpdate()
    {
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
}

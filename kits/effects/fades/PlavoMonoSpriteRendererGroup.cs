namespace Tovana.Modules.Common.Plavo.ComponentGroup;

/// <summary>All that is seen on its node and below it, which fades as one picture.</summary>
public class PlavoMonoSpriteRendererGroup : Component
{
    /// <summary>From one alpha, which shows at once, to another.</summary>
    public Tween Fade(float startAlpha, float endAlpha, float duration)
    {
        Node.ExSetAlpha(startAlpha);
        return Node.ExFadeTo(endAlpha, duration);
    }
}

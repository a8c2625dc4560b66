/*
 * Keeps one colour and, whenever it is set, paints it on the renderers found at that moment.
 */
namespace Tovana.Modules.Common.Plavo.ComponentGroup;

/// <summary>All that is seen below its node, in one colour.</summary>
public class PlavoMonoSpriteRendererGroup : Component, IColored
{
    [Setting]
    public Color Color
    {
        get;
        set
        {
            field = value;
            // Unless alive and running, it only stores the value.
            foreach (var renderer in IsAlive && IsRunning ? Node.FindAll<Renderer>() : [])
                renderer.Color = value;
        }
    } = Color.White;

    public Tween Fade(float startAlpha, float endAlpha, float duration) => this.FadeTo(endAlpha, duration).From(startAlpha);
}

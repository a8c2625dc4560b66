namespace Tovana.Modules.Shapes;

/// <summary>Light along the whole edge of a living shape, while somebody speaks of its form.</summary>
public sealed class EdgeLight : Component
{
    private const float FadeSeconds = 0.3f;

    private Node _light = null!;

    public static EdgeLight Add(LivingShape shape)
    {
        var light = shape.AddEdge("edge light", 5, (ShapeLights.Glow.WithAlpha(0.45f), 34), (ShapeLights.Glow, 22), (Color.White, 8)).Node;
        light.IsSwitchedOn = false;
        return shape.Node.Add<EdgeLight>(own => own._light = light);
    }

    public void Shine(bool isOn) => _light.ExFadeActive(isOn, FadeSeconds);
}

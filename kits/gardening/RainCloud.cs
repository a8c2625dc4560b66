namespace Tovana.Modules.Gardening;

/// <summary>A cloud that drifts in from the left, rains on the garden, and drifts on.</summary>
public sealed class RainCloud : Component
{
    private const float Away = 1500, Width = 520, Height = 230, DriftSeconds = 1.5f, DarkSeconds = 0.9f;

    private ParticleSystem _rain = null!;
    private Node? _sky;
    private float _middle;

    /// <param name="at">Where it rains.</param>
    /// <param name="ground">How far the rain falls.</param>
    /// <param name="hidesSun">Whether the sky turns dark as it comes, and the sun shines again behind it.</param>
    public static RainCloud Add(Node parent, Vector2 at, float ground, bool hidesSun = false, int order = 50)
    {
        var node = new Node("rain cloud", parent) { LocalPosition = new(at.X - Away, at.Y, 0) };
        node.Picture(Things.Cloud(Width, Height), default, Height, order);
        var sky = hidesSun ? parent.AddDarkClouds().Node : null;
        sky?.IsSwitchedOn = false;
        return node.Add<RainCloud>(cloud => (cloud._middle, cloud._sky, cloud._rain) = (at.X, sky, node.Effect(Particles.Shower(Width * 0.8f, at.Y - ground) with { Rate = 60 }, at: new(0, -Height * 0.3f), order: order - 1)));
    }

    /// <summary>Comes and rains.</summary>
    public async Task Come()
    {
        SoundLoader.PlaySfxFromKey(GardenHelp_SoundKey.Rain);
        _sky?.ExFadeActive(true, DarkSeconds);
        await Node.MoveLocalXTo(_middle, DriftSeconds).Ease(Ease.OutQuad).Finished(Lifetime.Token);
        _rain.PlayOnce();
    }

    public async Task Go()
    {
        _rain.Stop();
        _sky?.ExFadeActive(false, DarkSeconds);
        await Node.MoveLocalXTo(_middle + Away, DriftSeconds).Ease(Ease.InQuad).Finished(Lifetime.Token);
        Node.IsSwitchedOn = false;
    }
}

namespace Tovana.Contents.Math.MN409;

/// <summary>The hero and his cart go from pen to pen.</summary>
public sealed class MN409_ShareData : ShareData
{
    public SkeletonRenderer hero = null!;
    public Node cart = null!;
    public Node[] wheels = [];

    /// <summary>The pen that has its fence again; it stays behind on the way to the next one.</summary>
    public Node? mended;

    /// <summary>The cart rattles along, its wheels as fast as the way goes by.</summary>
    public void Roll(float way, float seconds)
    {
        cart.ShakePlace(new(0, 5), seconds, 16);
        foreach (var wheel in wheels)
            wheel.SpinBy(-way / Farm.WheelRadius * 180 / MathF.PI, seconds).Ease(Ease.Linear);
    }

    public void Hero(string animation, bool loop = false)
    {
        hero.State.Set(0, animation, loop);
        if (!loop)
            hero.State.Add(0, "idle", loop: true);
    }
}

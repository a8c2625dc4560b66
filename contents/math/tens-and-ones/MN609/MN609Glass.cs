namespace Tovana.Contents.Math.MN609.Scripts;

/// <summary>A jar with ten stars. A poke scatters them, and after a while they glide back.</summary>
public sealed class MN609Glass : Component
{
    private const float ResetSeconds = 10, ScatterSeconds = 0.7f, HomeSeconds = 0.3f;

    public Container jar = null!;

    /// <summary>Where stars may fly, seen from the middle of the jar.</summary>
    public Rect inside;
    public SpriteRenderer[] stars = [];
    public SpriteRenderer shine = null!;

    private Vector3[] _homes = [];
    private int _pokes;

    public async Task SetStarMove(Vector3 finger)
    {
        var poke = ++_pokes;
        foreach (var star in stars)
        {
            // The nearer, the farther they fly, and the walls hold them.
            var away = star.Node.Position - finger;
            var to = star.Node.LocalPosition + (away * (140 / MathF.Max(30, away.Length()))) + new Vector3(Game.Random.Range(-30f, 30f), Game.Random.Range(20f, 130f), 0);
            star.Node.MoveLocalTo(new Vector3(System.Math.Clamp(to.X, inside.Left, inside.Right), System.Math.Clamp(to.Y, inside.Bottom, inside.Top), 0), ScatterSeconds).Ease(Ease.OutQuad);
        }
        if (!await Wait.Seconds(ResetSeconds, Lifetime.Token) && poke == _pokes)
            StopStar();
    }

    public void StopStar()
    {
        foreach (var (star, home) in stars.Zip(_homes))
            star.Node.MoveLocalTo(home, HomeSeconds);
    }

    /// <summary>The stars begin to glow.</summary>
    public void SetChange()
    {
        StopStar();
        shine.FadeTo(1, 1);
        foreach (var star in stars)
            star.ColorTo(Color.White, 1);
    }

    protected override void OnCreate() => _homes = [.. stars.Select(static star => star.Node.LocalPosition)];
}

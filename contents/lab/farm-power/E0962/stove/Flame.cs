namespace Tovana.Contents.Exp.E0962;

/// <summary>A flame that flickers.</summary>
public sealed class Flame : Component
{
    private const float Quickness = 9, Wildness = 0.14f;

    private float _time, _size = 1;

    /// <param name="foot">Where it burns.</param>
    public static Flame Add(Node parent, Vector2 foot, float height, int order)
    {
        var node = new Node("flame", parent) { LocalPosition = new(foot, 0) };
        node.Picture(Pictures.Get("fire"), new(0, height * 0.46f), height, order);
        return node.Add<Flame>();
    }

    /// <summary>Burns higher from now on.</summary>
    public void Grow(float size, float seconds) => Tween.Value(() => _size, value => _size = value, size, seconds).On(Node);

    protected override void OnCreate() => _time = Game.Random.Range(0f, 10);

    protected override void OnUpdate()
    {
        _time += Game.Clock.Step;
        var beat = MathF.Sin(_time * Quickness) * MathF.Sin(_time * Quickness * 0.37f);
        Node.LocalScale = new(_size * (1 - (Wildness * beat / 2)), _size * (1 + (Wildness * beat)), 1);
    }
}

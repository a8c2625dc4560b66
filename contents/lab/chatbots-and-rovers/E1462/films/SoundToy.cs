namespace Tovana.Contents.Exp.E1462;

/// <summary>A button over a film that makes a noise. It is a toy, and nothing waits for it.</summary>
public sealed class SoundToy : Component
{
    private const float Swing = 12, Size = 190;

    private (string Key, float Seconds)[] _sounds = [];
    private bool _isHeard;

    /// <param name="sounds">One of them is heard at each touch, and so long.</param>
    internal static SoundToy Add(Node row, Picture look, Vector2 at, params (string Key, float Seconds)[] sounds)
    {
        var node = row.Picture(s_plate, at, Size).Node;
        node.Picture(look, default, Size * 0.6f, order: 1);
        return node.Add<SoundToy>(toy => toy._sounds = sounds);
    }

    protected override void OnCreate()
    {
        var touch = Node.Add<ClickableObject>();
        touch.ClickPredicate += (_, _) => !_isHeard;
        touch.OnClick += (_, _) => Play();
    }

    private void Play()
    {
        _isHeard = true;
        var (key, seconds) = Game.Random.Pick(_sounds);
        SoundLoader.PlaySfxFromKey(key);
        Node.ShakeTurn(Swing, seconds).OnComplete(() => _isHeard = false);
    }

    private static readonly Picture s_plate = Picture.Draw("plate of a noisy button", 230, 230, static p =>
    {
        p.Solid(Shape.Circle(112), Colors.Red, 16);
        p.Fill(Shape.Circle(new(0, 8), 92), Color.White);
    });
}

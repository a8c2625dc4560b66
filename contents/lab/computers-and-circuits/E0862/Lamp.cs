namespace Tovana.Contents.Exp.E0862;

/// <summary>A lamp of the show, dark until power comes.</summary>
/// <param name="look">What it looks like, off and on. Its foot is the lower edge.</param>
/// <param name="light">The colour of its light.</param>
/// <param name="middle">How high above the foot its light begins.</param>
public sealed class Lamp(Func<bool, Picture> look, Color light, float middle)
{
    private const float Foot = 52, Brightness = 0.95f, LightUpSeconds = 0.4f, TurnSeconds = 24, Breath = 1.1f, BreathSeconds = 2;

    private SpriteRenderer _lamp = null!, _glow = null!;

    /// <summary>It stands in a square of the board through which its wire leads.</summary>
    internal void Stand(Node board, Vector2 at, int order)
    {
        var foot = at - new Vector2(0, Foot);
        _glow = board.Picture(Rays(light), foot + new Vector2(0, middle), order: order);
        _glow.Color = Color.White.WithAlpha(0);
        _lamp = board.Picture(look(false), foot + new Vector2(0, LampPictures.Height / 2), order: order + 1);
    }

    internal void Shine(bool isOn)
    {
        _lamp.Sprite = new Sprite(look(isOn));
        _glow.FadeTo(isOn ? Brightness : 0, LightUpSeconds);
        if (!isOn)
            return;
        _lamp.Node.Pulse();
        _glow.Node.ScaleTo(Breath, BreathSeconds).BackAndForth();
        _glow.Node.SpinBy(-360, TurnSeconds).Ease(Ease.Linear).Repeat();
    }

    /// <summary>No power has come: one sees that it would shine if it could.</summary>
    public void StayDark() => _lamp.Node.SayNo();

    /// <summary>Soft beams all around.</summary>
    private static Picture Rays(Color color) => Picture.Draw($"rays of a lamp {color}", 620, 620, p =>
    {
        p.Fill(Shape.Circle(300), Paint.Radial(default, 300, color.WithAlpha(0.75f), color.WithAlpha(0.25f), color.WithAlpha(0)));
        for (var i = 0; i < 10; i++)
            p.At(Craft.Turned(0, 0, i * 36), p => p.Fill(Shape.Polygon(new(-12, 60), new(12, 60), new(46, 300), new(-46, 300)), Paint.Radial(default, 300, color.WithAlpha(0.55f), color.WithAlpha(0))));
    });
}

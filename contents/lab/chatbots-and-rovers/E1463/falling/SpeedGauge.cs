namespace Tovana.Contents.Exp.E1463;

/// <summary>Shows how fast something is, and how high: green is slow, and red is much too fast.</summary>
public sealed class SpeedGauge : Component
{
    private const float Size = 330, HandLength = 118;

    private Node _needle = null!;
    private TextRenderer _speedText = null!, _heightText = null!;
    private Vector2 _numbers;

    /// <summary>Between 0, which is standing still, and 1.</summary>
    public float Speed
    {
        get;
        set
        {
            field = value;
            _needle.LocalAngles = new(0, 0, 90 - (value * 180));
        }
    }

    internal static SpeedGauge Add(Node parent, Vector2 at, int order)
    {
        var node = new Node("gauge", parent) { LocalPosition = new(at, 0) };
        node.Picture(s_dial, default, order: order);
        var needle = node.Picture(s_hand, new(0, -36), order: order + 1).Node;
        var height = node.Picture(s_display, new(0, 152), order: order).Node;
        return node.Add<SpeedGauge>(gauge =>
        {
            (gauge._needle, gauge.Speed) = (needle, 0.5f);
            gauge._speedText = node.Words("", new(0, -84), 46, Color.White, order + 1);
            gauge._heightText = height.Words("", default, 46, Color.White, order + 1);
        });
    }

    /// <summary>Shows numbers at once: how fast, and how many kilometers high.</summary>
    public void Write(Vector2 numbers)
    {
        _numbers = numbers;
        (_speedText.Text, _heightText.Text) = ($"{(int)numbers.X}", $"{(int)numbers.Y} km");
    }

    /// <summary>Counts on to others.</summary>
    public Tween Count(int speed, int height, float seconds, Ease ease = Ease.Linear)
    {
        var (from, to) = (_numbers, new Vector2(speed, height));
        return Tween.Between(0, 1, seconds, share => Write(Vector2.Lerp(from, to, share))).On(this).Ease(ease);
    }

    public Tween GoTo(float speed, float seconds) => Tween.Value(() => Speed, value => Speed = value, speed, seconds).On(this).Ease(Ease.InOutSine);

    private static readonly Picture s_dial = Picture.Draw("dial", Size, 230, static p =>
    {
        var middle = new Vector2(0, -36);
        p.Solid(Craft.Box(0, 0, Size - 8, 222, 40), Color.Rgb(0x4A4A68), 12);
        Color[] colors = [Colors.Green, Color.Rgb(0xA8D24A), Colors.Yellow, Colors.Orange, Colors.Red];
        for (var i = 0; i < colors.Length; i++)
            p.Fill(Shape.Pie(middle, 128, 144 - (i * 36), 34), colors[i]);
        p.Fill(Shape.Circle(middle, 78), Color.Rgb(0x4A4A68));
        foreach (var (name, x) in new[] { ("turtle", -118), ("rocket", 118) })
            p.Draw(Pictures.Get(name), Rect.Around(new(x, -76), new(54)));
    });

    private static readonly Picture s_display = Picture.Draw("height", 220, 76, static p => p.Solid(Craft.Box(0, 0, 212, 68, 24), Color.Rgb(0x4A4A68), 8));

    /// <summary>Turns about its lower end.</summary>
    private static readonly Picture s_hand = Picture.Draw("needle", 60, HandLength * 2, static p =>
    {
        p.Fill(Shape.Polygon(new(-9, 0), new(9, 0), new(0, HandLength)), Color.White);
        p.Fill(Shape.Circle(17), Color.White);
    });
}

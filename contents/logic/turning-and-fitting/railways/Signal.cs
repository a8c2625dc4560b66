namespace Tovana.Contents.Logic.Railways;

/// <summary>A signal beside the track: red while a rail is missing, then green.</summary>
public sealed class Signal : Component
{
    private const float Height = 210;

    private SpriteRenderer _look = null!;

    public bool IsGreen
    {
        get;
        set
        {
            field = value;
            _look.Sprite = new Sprite(value ? s_green : s_red);
        }
    }

    /// <param name="foot">Where it stands.</param>
    public static Signal Add(Node parent, Vector2 foot, int order)
    {
        var look = parent.Picture(s_red, foot + new Vector2(0, Height / 2), Height, order);
        return look.Node.Add<Signal>(signal => signal._look = look);
    }

    private static readonly Picture s_red = Draw(isGreen: false), s_green = Draw(isGreen: true);

    private static Picture Draw(bool isGreen) => Picture.Draw($"signal {(isGreen ? "green" : "red")}", 84, Height, p =>
    {
        p.Fill(Craft.Box(0, -40, 14, Height - 80, 4), Colors.Steel);
        p.Solid(Craft.Box(0, 36, 68, 126, 24), Color.Rgb(0x3E4260), 6);
        foreach (var (y, color, shines) in new[] { (66, Colors.Red, !isGreen), (10, Colors.Green, isGreen) })
        {
            if (shines)
                p.Fill(Shape.Circle(new(0, y), 29), color.WithAlpha(0.4f));
            p.Fill(Shape.Circle(new(0, y), 22), shines ? color.Lighter(0.1f) : color.Darker(0.62f));
        }
    });
}

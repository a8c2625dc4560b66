namespace Tovana.Contents.Math.Measuring;

/// <summary>A scale with a plate for one thing, and a display that counts up. It stands on its place.</summary>
public sealed class DigitalScale : Component
{
    /// <summary>How high its plate is.</summary>
    public const float PlateHeight = 172;

    private const float Width = 330, Height = 190, ReadSeconds = 0.8f;

    private TextRenderer _text = null!;

    /// <summary>Takes what the child lays there; the thing stands on it with its foot.</summary>
    public DropPlace Plate { get; private set; } = null!;

    /// <summary>Where the display is, for the camera.</summary>
    public Vector3 Display => _text.Node.Position;

    public static DigitalScale Add(Node parent, Vector2 at, Color color, int order)
    {
        var scale = new Node("scale", parent) { LocalPosition = new(at, 0) }.Add<DigitalScale>();
        var body = Body(color);
        scale.Node.Picture(body, new(0, Height / 2), order: order);
        scale._text = scale.Node.Words("0 g", new(0, 68), 62, Color.Rgb(0xC9FFE3), order + 1);
        var plate = new Node("plate", scale.Node) { LocalPosition = new(0, PlateHeight, 0) };
        plate.Area(new(Width + 20, 380), new(0, 70));
        scale.Plate = plate.Add<DropPlace>(static place => place.TakesAlong = true);
        return scale;
    }

    /// <summary>Shows a weight at once.</summary>
    public void Show(int grams) => _text.Text = Measures.Weight(grams);

    /// <summary>Counts up to a weight. A thousand grams and more become kilograms, after one had time to read them.</summary>
    public async Task Weigh(int grams, float seconds, CancellationToken token)
    {
        await CountGrams(grams, seconds, token);
        if (grams < 1000)
            return;
        await Wait.Seconds(ReadSeconds, token);
        Change(grams);
    }

    /// <summary>Counts up to a weight, and stays with grams.</summary>
    public async Task CountGrams(int grams, float seconds, CancellationToken token)
    {
        await Tween.Between(0, grams, seconds, now => _text.Text = $"{(int)now} g").On(Node).Ease(Ease.OutQuad).Finished(token);
        _text.Text = $"{grams} g";
        _text.Node.Pulse(1.2f);
    }

    /// <summary>A thousand grams become a kilogram, before one's eyes.</summary>
    public void Change(int grams)
    {
        Show(grams);
        _text.Node.Pulse(1.3f);
    }

    private static Picture Body(Color color) => Picture.Draw($"digital scale {color}", Width + 10, Height, p =>
    {
        foreach (var x in new[] { -120, 120 })
            p.Fill(Craft.Box(x, (-Height / 2) + 9, 46, 18, 6), Colors.Ink.Lighter(0.3f));
        p.Solid(Shape.Rounded(22, new(-Width / 2, (-Height / 2) + 12), new(Width / 2, (-Height / 2) + 12), new((Width / 2) - 26, 54), new((-Width / 2) + 26, 54)), color, 12);
        p.Fill(Craft.Box(0, -27, 226, 90, 16), Color.Rgb(0x17413D));
        p.Fill(Craft.Box(0, 58, 190, 18), Colors.Steel.Darker(0.25f));
        p.Solid(Craft.Box(0, 76, Width, 26, 13), Colors.Steel.Lighter(0.25f), 8);
    });
}

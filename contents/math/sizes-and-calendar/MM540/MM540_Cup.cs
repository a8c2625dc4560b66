namespace Tovana.Contents.Math.MM540.Scripts;

/// <summary>A glass below a tap. Its place is the middle of its foot.</summary>
public sealed class MM540_Cup : Component
{
    public const float Height = 350;

    private const float Foot = 26, Wall = 12, Room = 40, TapAbove = 110;

    private Node _juice = null!, _surface = null!, _stream = null!;
    private SpriteRenderer _shine = null!;

    /// <summary>On which side it stands.</summary>
    public Arrow arrow { get; private set; }

    /// <summary>How full it gets, from 0 to 1.</summary>
    public float level { get; private set; }

    /// <summary>Whether it wants to be touched.</summary>
    public bool Shines { set => _shine.Enabled = value; }

    private static float Inside => Height - Foot;

    public static MM540_Cup Add(Node stage, Vector2 at, Arrow arrow, CupSize size, float level, Color drink)
    {
        var width = size == CupSize.Big ? 300f : 170;
        var node = new Node($"cup {arrow}", stage) { LocalPosition = new(at, 0) };
        node.Area(new(width + 40, Height + 30), new(0, Height / 2));
        return node.Add<MM540_Cup>(cup =>
        {
            (cup.arrow, cup.level) = (arrow, level);
            cup._shine = node.Picture(Outline(width), new(0, Height / 2), Height + (2 * Room), order: 19);
            cup._shine.Enabled = false;
            cup._stream = node.Picture(Sheet(26, Height + TapAbove - Foot, drink.Lighter(0.15f)), new(0, Foot + ((Height + TapAbove - Foot) / 2)), Height + TapAbove - Foot, order: 21).Node;
            cup._stream.IsSwitchedOn = false;
            cup._juice = new Node("juice", node) { LocalPosition = new(0, Foot, 0), LocalScale = new(1, 0, 1) };
            cup._juice.Picture(Sheet(width - (2 * Wall), Inside, drink), new(0, Inside / 2), Inside, order: 22);
            cup._surface = node.Picture(Sheet(width - (2 * Wall), 12, drink.Lighter(0.4f)), new(0, Foot), 12, order: 23).Node;
            cup._surface.IsSwitchedOn = false;
            node.Picture(Glass(width), new(0, Height / 2), Height + (2 * Room), order: 25);
        });
    }

    /// <summary>Juice runs out of the tap until the glass is as full as it shall be.</summary>
    public async Task Fill(float seconds, CancellationToken token)
    {
        _stream.IsSwitchedOn = _surface.IsSwitchedOn = true;
        _surface.MoveLocalTo(new Vector2(0, Foot + (Inside * level)), seconds);
        await _juice.ScaleTo(new Vector3(1, level, 1), seconds).Finished(token).OrThrow();
        _stream.IsSwitchedOn = false;
    }

    private static Picture Sheet(float width, float height, Color color) =>
        Picture.Draw($"juice {width}x{height} {color}", width, height, p => p.Fill(Craft.Box(0, 0, width, height), color));

    private static Picture Glass(float width) => Picture.Draw($"glass {width}", width + (2 * Room), Height + (2 * Room), p =>
    {
        var glass = Craft.Box(0, 0, width, Height, 16);
        var inside = Craft.Box(0, Foot / 2, width - (2 * Wall), Inside + 1);
        p.Fill(inside, Color.Rgb(0xE4F5FF, 0.22f));
        p.Fill(glass.Cut(inside), Color.Rgb(0xD3ECF8));
        p.Stroke(glass, Color.Rgb(0x7FB6D3), 5);
        p.Fill(Craft.Box((-width / 2) + 36, 30, 14, Height * 0.6f, 7), Color.White.WithAlpha(0.6f));
    });

    private static Picture Outline(float width) => Picture.Draw($"shine around a glass {width}", width + (2 * Room), Height + (2 * Room), p =>
    {
        var around = Craft.Box(0, 0, width + 16, Height + 16, 26);
        p.Stroke(around, Color.Rgb(0xFFE45C, 0.5f), 40);
        p.Stroke(around, Color.Rgb(0xFFC21E), 18);
    });
}

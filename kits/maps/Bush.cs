namespace Tovana.Modules.Maps;

/// <summary>A bush in the middle of a way, with a sign. It opens in two, and something comes out.</summary>
public sealed class Bush : Gate
{
    private const float Width = 330, Height = 270, SignY = -26, Sideways = 120, OpenSeconds = 0.6f, SurpriseHeight = 160, SurpriseY = 70;

    private static readonly (float X, float Y, float Radius)[] s_leaves = [(-96, -62, 62), (-30, -78, 56), (-112, 4, 56), (-52, -18, 74), (-66, 62, 62), (-14, 74, 54)];

    private Node[] _halves = [];
    private Node? _surprise;

    /// <param name="sign">A number, or numbers that make it together.</param>
    /// <param name="surprise">What comes out, if anything does.</param>
    /// <param name="told">The key of what its sign says.</param>
    public static Bush Add(Node stage, Arrow way, string sign, Vector2 at, Color leaves, string blossom, string? surprise = null, string told = "")
    {
        var node = new Node($"bush {way} with {sign}", stage) { LocalPosition = new(at, 0) };
        node.Area(new(Width, Height));
        return node.Add<Bush>(bush =>
        {
            (bush.Number, bush.Target) = (sign.Split(" + ").Sum(int.Parse), way);
            bush.Told = told;
            if (surprise is not null)
                bush._surprise = node.Picture(Pictures.Get(surprise), new(0, SurpriseY), SurpriseHeight, order: 35).Node;
            bush._halves = [.. new[] { -1, 1 }.Select(side => node.Picture(Half(leaves, blossom, side), default, Height + 20, order: 11).Node)];
            var plate = new Node("sign", node) { LocalPosition = new(0, SignY, 0) };
            var look = Plate(sign.Length > 2 ? 250 : 136);
            plate.Picture(look, default, order: 12);
            plate.Add<Formula>().Write(sign, sign.Length switch { > 6 => 62, > 2 => 76, _ => 96 }, Colors.Ink, order: 13);
            bush.Signs = [plate];
        });
    }

    public override void Open()
    {
        HideSigns();
        foreach (var (i, half) in _halves.Index())
            half.MoveBy(new(i == 0 ? -Sideways : Sideways, 0), OpenSeconds).Ease(Ease.OutBack);
        if (_surprise is null)
            return;
        _surprise.PopUp();
    }

    protected override void OnCreate()
    {
        if (_surprise is not null)
            _surprise.IsSwitchedOn = false;
    }

    private static Picture Half(Color leaves, string blossom, int side) => Picture.Draw($"half of a bush {leaves} {blossom} {side}", Width + 40, Height + 20, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(side * 70, -124), new(190, 34))), Color.Rgb(0x23304A, 0.14f));
        foreach (var (shift, color) in new[] { (0f, leaves.Darker(0.14f)), (12, leaves) })
            foreach (var (x, y, radius) in s_leaves)
                p.Fill(Shape.Circle(new(-side * x, y + shift), radius - (shift / 2)), color);
        foreach (var (x, y) in new[] { (-120, 20), (-70, 86), (-24, 104), (-104, -74) })
            p.Draw(Pictures.Get(blossom), Rect.Around(new(-side * x, y), new(46)));
    });

    private static Picture Plate(float width) => Picture.Draw($"sign of a bush {width}", width, 128, p =>
    {
        p.Fill(Craft.Box(0, 0, width, 124, 36), Colors.Wood.Darker(0.1f));
        p.Fill(Craft.Box(0, 4, width - 18, 104, 28), Color.White);
    });
}

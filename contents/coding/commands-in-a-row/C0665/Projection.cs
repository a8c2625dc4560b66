namespace Tovana.Contents.Coding.C0665;

/// <summary>Light that is thrown on the front of a building: a pattern that goes on to all sides, and turns, grows and flows there.</summary>
public sealed class Projection : Component
{
    private const float Tile = 430, Tiles = 7, GleamSeconds = 1.4f, Dim = 0.25f;
    private const int Order = 6, Flashes = 3;

    private static readonly Picture s_gleam = Picture.Draw("gleam", 420, 1000, static p =>
        p.Fill(Shape.Polygon(new(-60, -500), new(60, -500), new(200, 500), new(-20, 500)), Color.White.WithAlpha(0.75f)));

    /// <summary>A projector makes all of the front a little brighter.</summary>
    private static readonly Picture s_shimmer = Picture.Draw("shimmer", Landmark.Width, Landmark.Height, static p =>
        p.Fill(Craft.Box(0, 0, Landmark.Width, Landmark.Height), Paint.Radial(default, Landmark.Width / 2, Color.Rgb(0xFFF8E0, 0.5f), Color.Rgb(0xBFD4FF, 0.16f))));

    private Vector3 _middle;
    private SpriteMask _front = null!;
    private SpriteRenderer _sheet = null!;
    private Node _pivot = null!, _gleam = null!, _shimmer = null!;

    /// <summary>Where the light falls.</summary>
    public Sprite Front { set => _front.Sprite = value; }

    public static Projection Add(Node city, Vector2 at)
    {
        var node = new Node("projection", city) { LocalPosition = new(at, 0) };
        node.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, Order));
        return node.Add<Projection>(own =>
        {
            own._front = new Node("front", node).Add<SpriteMask>();
            var shimmer = node.Picture(s_shimmer, default, order: -1);
            (own._shimmer, shimmer.Masking) = (shimmer.Node, Masking.Inside);
            own._pivot = new Node("pattern", node);
            own._sheet = new Node("sheet", own._pivot).Add<SpriteRenderer>(static sheet => (sheet.SortingLayer, sheet.Mode, sheet.Masking, sheet.Size) = (SortingLayers.Object, SpriteMode.Tiled, Masking.Inside, new(Tile * Tiles)));
            var gleam = node.Picture(s_gleam, default, order: 1);
            (own._gleam, gleam.Masking) = (gleam.Node, Masking.Inside);
        });
    }

    /// <summary>A painting on its own.</summary>
    public void Show(Picture painting) => Show(new Sprite(painting) { PixelsPerUnit = painting.Size.X / Tile });

    /// <param name="shift">By how much of its width it lies to the right, so that a whole copy comes into the middle of the front.</param>
    public void Show(Texture pattern, float shift)
    {
        _sheet.Node.LocalPosition = _middle = new(shift * Tile, 0, 0);
        Show(new Sprite(pattern) { PixelsPerUnit = pattern.Width / Tile });
    }

    /// <summary>Once round.</summary>
    public void Turn(bool clockwise, float seconds) => _pivot.SpinBy(clockwise ? -360 : 360, seconds).Ease(Ease.Linear);

    /// <summary>By the width of one picture, so that all looks as before.</summary>
    public void Flow(float seconds) =>
        _sheet.Node.MoveLocalXTo(_middle.X - Tile, seconds).Ease(Ease.Linear).OnComplete(() => _sheet.Node.LocalPosition = _middle);

    /// <summary>Larger, or smaller below 0, within these limits.</summary>
    public void Grow(float amount, float least, float most, float seconds) =>
        _pivot.ScaleTo(Math.Clamp(_pivot.LocalScale.X + amount, least, most), seconds);

    /// <summary>It flashes, and a bright gleam passes over it.</summary>
    public void Shine(float seconds)
    {
        Tween.Between(0, Flashes, seconds, flash => _sheet.Color = Color.White.WithAlpha(float.Lerp(Dim, 1, MathF.Abs((flash % 1 * 2) - 1)))).On(_sheet.Node)
            .OnComplete(() => _sheet.Color = Color.White);
        _gleam.IsSwitchedOn = true;
        _gleam.MoveLocalXTo(Landmark.Width * 0.7f, GleamSeconds).From(-Landmark.Width * 0.7f).OnComplete(() => _gleam.IsSwitchedOn = false);
    }

    /// <summary>Upright again, and as large as at first.</summary>
    public void Straighten()
    {
        foreach (var node in new[] { _pivot, _sheet.Node, _gleam })
            Game.Tweens.Kill(node);
        (_pivot.LocalScale, _pivot.LocalAngles, _sheet.Node.LocalPosition, _sheet.Color) = (Vector3.One, Vector3.Zero, _middle, Color.White);
        _gleam.IsSwitchedOn = false;
    }

    protected override void OnCreate() => _gleam.IsSwitchedOn = _shimmer.IsSwitchedOn = false;

    private void Show(Sprite tile)
    {
        _sheet.Sprite = tile;
        _shimmer.IsSwitchedOn = true;
        _pivot.PopUp();
    }
}

namespace Tovana.Modules.MakePath;

/// <summary>A cell of the map in which a piece of the road is missing.</summary>
public sealed class MakePathTileObject : Component
{
    /// <summary>A piece, right or wrong, only has to reach into the next cell.</summary>
    private const float Reach = 1.8f;

    private const float GlowSeconds = 0.6f, Paleness = 0.4f, LightSeconds = 0.8f;
    private const int Order = 1, LightOrder = 20;

    private static readonly Picture
        s_tile = Picture.Draw("missing piece of road", 150, 150, static p =>
        {
            p.Fill(Craft.Box(0, 0, 142, 142, 24), Color.White.WithAlpha(0.55f));
            p.Stroke(Craft.Box(0, 0, 136, 136, 22), Colors.Ink.WithAlpha(0.26f), 5);
        }),
        s_glow = Picture.Draw("next piece of road", 170, 170, static p =>
        {
            p.Stroke(Craft.Box(0, 0, 146, 146, 24), Colors.Yellow.WithAlpha(0.45f), 20);
            p.Stroke(Craft.Box(0, 0, 146, 146, 24), Colors.Yellow, 9);
        });

    private static readonly Picture s_right = Light(Colors.Green), s_wrong = Light(Colors.Red);

    private Node _glow = null!, _pale = null!;
    private BoxCollider _area = null!;
    private float _size = 1;
    private RoadTile _wanted;

    /// <summary>Takes any piece, right or wrong, and lets it go again.</summary>
    public DropPlace Place { get; private set; } = null!;

    public RoadPiece? Piece => Place.Pieces.FirstOrDefault() as RoadPiece;

    public bool IsRight => IsWanted(Piece);

    /// <summary>Whether the next piece belongs here.</summary>
    public bool IsNext
    {
        get => _glow.IsSwitchedOn;
        set
        {
            if (value == IsNext)
                return;
            _glow.IsSwitchedOn = value;
            _area.Size = new(RoadMap.Cell * _size * (value ? Reach : 1));
        }
    }

    /// <summary>Shows the right piece, pale, so that the child can lay the same one on it.</summary>
    public void ShowAnswer() => _pale.IsSwitchedOn = true;

    /// <summary>A light says whether the right piece lies here.</summary>
    public void LightUp()
    {
        var light = Node.Picture(IsRight ? s_right : s_wrong, default, s_right.Size.Y * _size, LightOrder).Node;
        light.ExFadeActive(false, LightSeconds);
    }

    /// <summary>Whether this is the right piece.</summary>
    internal bool IsWanted(LoosePiece? piece) => piece is RoadPiece road && road.tile == _wanted;

    private static Picture Light(Color color) => Picture.Draw($"light {color}", 160, 160, p => p.Stroke(Craft.Box(0, 0, 140, 140, 22), color, 10));

    /// <param name="size">Against a piece on the tray.</param>
    internal static MakePathTileObject Add(Node map, Vector2 at, RoadTile wanted, Paving paving, float size)
    {
        var tile = map.Picture(s_tile, at, s_tile.Size.Y * size, Order).Node;
        var area = tile.Area(new(RoadMap.Cell * size));
        var pale = tile.Picture(wanted.Draw(paving), default, (RoadMap.Cell - 6) * size, Order + 1);
        pale.Color = Color.White.WithAlpha(Paleness);
        var glow = tile.Picture(s_glow, default, s_glow.Size.Y * size, Order + 2).Node;
        pale.Node.IsSwitchedOn = glow.IsSwitchedOn = false;
        return tile.Add<MakePathTileObject>(own =>
        {
            (own._wanted, own._pale, own._glow, own._size, own._area) = (wanted, pale.Node, glow, size, area);
            own.Place = tile.Add<DropPlace>(place => (place.LetsGo, place.TakesAlong, place.SizeOf) = (true, true, size == 1 ? null : _ => size));
        });
    }

    protected override void OnStart() => _glow.ScaleTo(1.08f, GlowSeconds).Ease(Ease.InOutSine).BackAndForth();
}

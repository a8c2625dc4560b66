namespace Tovana.Modules.Houses;

/// <summary>A house on a map with its number on a plate, or a question mark in its place.</summary>
public sealed class MapHouse : Component
{
    private const float PlateY = -14;

    private static readonly Color[] s_roofs = [Colors.Red, Colors.Blue, Colors.Purple, Colors.Orange, Color.Rgb(0x2FA39A)];

    public int Number { get; private set; }

    /// <summary>The number on its plate.</summary>
    public Numeral Plate { get; private set; } = null!;

    private Node _house = null!, _plot = null!, _plateBack = null!;

    internal static MapHouse Add(Node map, int number, Vector2 at, Picture plant)
    {
        var house = new Node($"house {number}", map) { LocalPosition = new(at, 0) }.Add<MapHouse>();
        house.Number = number;
        var look = Look(s_roofs[number * 2 % s_roofs.Length]);
        house.Node.Picture(plant, new(-122, -78), 84, order: 2);
        house._house = house.Node.Picture(look, Vector2.Zero, look.Size.Y, order: 1).Node;
        house._plot = house.Node.Picture(s_plot, Vector2.Zero, s_plot.Size.Y, order: 1).Node;
        house._plot.IsSwitchedOn = false;
        house._plateBack = house.Node.Picture(s_plate, new(0, PlateY), s_plate.Size.Y, order: 3).Node;
        house.Plate = house.Node.Numeral(number, new(0, PlateY), 76, Colors.Ink, order: 4);
        return house;
    }

    /// <summary>Without a plate it is just a house.</summary>
    public void HidePlate() => _plateBack.IsSwitchedOn = Plate.Node.IsSwitchedOn = false;

    /// <summary>Leaves an empty plot that asks for its number, or builds the house.</summary>
    public void Build(bool isBuilt)
    {
        (_house.IsSwitchedOn, _plot.IsSwitchedOn) = (isBuilt, !isBuilt);
        Show(isKnown: isBuilt);
    }

    public void Show(bool isKnown)
    {
        _plateBack.IsSwitchedOn = Plate.Node.IsSwitchedOn = true;
        if (isKnown)
            Plate.Show(Number);
        else
            Plate.Ask();
    }

    private static Picture Look(Color roof) => Picture.Draw($"house with a roof in {roof}", 220, 240, p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(58, 82), new(28, 56)), 5), roof.Darker(0.3f));
        p.Fill(Shape.Box(Rect.Around(new(0, -36), new(172, 150)), 10), Colors.Cream);
        p.Fill(Shape.Box(Rect.Around(new(0, -106), new(180, 14)), 6), roof.Darker(0.3f));
        p.Fill(Shape.Rounded(14, new(-108, 30), new(-62, 112), new(62, 112), new(108, 30)), roof);
        p.Fill(Shape.Box(Rect.Around(new(0, 34), new(200, 10)), 5), roof.Darker(0.2f));
        p.Fill(Shape.Box(Rect.Around(new(0, -82), new(40, 48)), 8), roof.Darker(0.1f));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Box(Rect.Around(new(side * 54, -82), new(32, 30)), 6), Color.Rgb(0x9ED8F5));
    });

    /// <summary>Bare earth between four posts.</summary>
    private static readonly Picture s_plot = Picture.Draw("empty plot", 220, 200, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(204, 170)), 26), Color.Rgb(0xC79A6B));
        p.Fill(Shape.Box(Rect.Around(default, new(180, 146)), 18), Color.Rgb(0xDDB588));
        foreach (var (x, y) in new[] { (-94, 76), (94, 76), (-94, -76), (94, -76) })
            p.Fill(Shape.Box(Rect.Around(new(x, y), new(18, 44)), 6), Colors.Orange);
    });

    private static readonly Picture s_plate = Picture.Draw("house number", 136, 88, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(134, 86)), 24), Colors.Orange);
        p.Fill(Shape.Box(Rect.Around(default, new(122, 74)), 18), Color.White);
    });
}

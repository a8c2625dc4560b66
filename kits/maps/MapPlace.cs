namespace Tovana.Modules.Maps;

/// <summary>A place on a map with its number on a plate, or a question mark instead of it.</summary>
public sealed class MapPlace : Component
{
    private Node _standing = null!, _plot = null!, _plateBack = null!;

    public int Number { get; private set; }

    /// <summary>The number on its plate.</summary>
    public Numeral Plate { get; private set; } = null!;

    internal static MapPlace Add(Node map, int number, Vector2 at, MapLook look, int index)
    {
        var place = new Node($"place {number}", map) { LocalPosition = new(at, 0) }.Add<MapPlace>();
        place.Number = number;
        var (standing, plate) = (look.Standing(index), look.Plate);
        place._standing = place.Node.Picture(standing, Vector2.Zero, order: 1).Node;
        place._plot = place.Node.Picture(look.Missing, Vector2.Zero, order: 1).Node;
        place._plot.IsSwitchedOn = false;
        place._plateBack = place.Node.Picture(s_plate, plate, order: 3).Node;
        place.Plate = place.Node.Numeral(number, plate, number > 99 ? 62 : 76, Colors.Ink, order: 4);
        return place;
    }

    /// <summary>Without a plate nobody asks for its number.</summary>
    public void HidePlate() => _plateBack.IsSwitchedOn = Plate.Node.IsSwitchedOn = false;

    /// <summary>Leaves an empty plot that asks for its number, or builds what stands there.</summary>
    public void Build(bool isBuilt)
    {
        (_standing.IsSwitchedOn, _plot.IsSwitchedOn) = (isBuilt, !isBuilt);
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

    /// <summary>Its plate comes up.</summary>
    public void Reveal(bool isKnown)
    {
        Show(isKnown);
        _plateBack.PopUp();
        Plate.Node.PopUp();
    }

    private static readonly Picture s_plate = Picture.Draw("number of a place", 136, 88, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(134, 86)), 24), Colors.Orange);
        p.Fill(Shape.Box(Rect.Around(default, new(122, 74)), 18), Color.White);
    });
}

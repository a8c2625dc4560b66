namespace Tovana.Contents.Math.MO420;

/// <summary>A row of seats for the choir.</summary>
public sealed class MO420Seats : Component
{
    private const float Apart = 205, CushionY = -42;

    private readonly List<Node> _free = [];

    /// <summary>Where the groups are dropped.</summary>
    public DropPlace Place { get; private set; } = null!;

    public int Free => _free.Count;

    public static MO420Seats Add(Node stage, int count, Vector2 at, Color cloth)
    {
        var row = new Node("seats", stage) { LocalPosition = new(at, 0) };
        row.Area(new((count * Apart) + 80, 440), new(0, 20));
        return row.Add<MO420Seats>(seats =>
        {
            row.Picture(Riser(count), new(0, -225), 170, order: 8);
            foreach (var place in Arrange.Row(count, Apart))
            {
                row.Picture(Seat(cloth), place, 290, order: 10);
                seats._free.Add(new("seat", row) { LocalPosition = new(place.X, CushionY, 0) });
            }
            seats.Place = row.Add<DropPlace>(static place => (place.Room, place.Spot) = (2, null));
        });
    }

    /// <summary>Gives a group the next free seats, from the left or from the right.</summary>
    public void Seat(MO420Peoples group)
    {
        var start = group.fromRight ? _free.Count - group.people.Length : 0;
        group.Sit(_free.GetRange(start, group.people.Length));
        _free.RemoveRange(start, group.people.Length);
    }

    /// <summary>What the seats stand on.</summary>
    private static Picture Riser(int seats) => Picture.Draw($"riser for {seats}", (seats * Apart) + 130, 170, p =>
    {
        var (width, wood) = ((seats * Apart) + 110, Color.Rgb(0x8C5A3C));
        p.Solid(Craft.Box(0, 0, width, 164, 14), wood, 10);
        var boards = (int)(width / 120);
        foreach (var place in Arrange.Row(boards, width / boards))
            p.Fill(Craft.Box(place.X, -14, (width / boards) - 16, 108, 10), wood.Darker(0.12f));
        p.Fill(Craft.Box(0, 72, width + 16, 24, 10), Color.Rgb(0xE9B44C));
    });

    private static Picture Seat(Color cloth) => Picture.Draw($"theatre seat {cloth}", 200, 290, p =>
    {
        var gold = Color.Rgb(0xE9B44C);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Craft.Box(side * 66, -110, 20, 66, 8), gold.Darker(0.25f));
        p.Solid(Craft.Box(0, 40, 176, 196, 58), gold, 8);
        p.Fill(Craft.Box(0, 40, 146, 166, 46), cloth);
        foreach (var (x, y) in new[] { (-34, 66), (34, 66), (0, 26) })
            p.Fill(Shape.Circle(new(x, y), 7), cloth.Darker(0.25f));
        p.Solid(Craft.Box(0, -62, 186, 54, 24), cloth.Lighter(0.14f), 10);
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * 88, -34, 22, 96, 11), gold, 5);
    });
}

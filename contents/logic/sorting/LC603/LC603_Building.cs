namespace Tovana.Contents.Logic.LC603;

/// <summary>A house with several floors, which is seen from afar, or so near that one floor fills the screen.</summary>
public sealed class LC603_Building : Component
{
    /// <summary>From floor to floor: of the next ones nothing is seen but the wall.</summary>
    private const float FloorHeight = 980;

    private const float Width = 2400, WindowsAt = 130, Far = 0.165f, Ground = -400;

    /// <summary>The middle of each floor, the lowest first.</summary>
    public IReadOnlyList<Node> Floors { get; private set; } = [];

    public static LC603_Building Add(Node parent, Color[] walls)
    {
        var house = new Node("house", parent).Add<LC603_Building>();
        house.Floors = [.. walls.Select((wall, i) =>
        {
            var floor = new Node($"floor {i + 1}", house.Node) { LocalPosition = new(0, (i + 0.5f) * FloorHeight, 0) };
            var picture = Wall(wall);
            floor.Picture(picture, Vector2.Zero, order: 1);
            return floor;
        })];
        house.Node.Picture(s_roof, new(0, (walls.Length * FloorHeight) + (s_roof.Size.Y / 2) - 10), order: 2);
        return house;
    }

    /// <summary>Seen from afar, with its roof.</summary>
    public void StandBack() => (Node.LocalPosition, Node.LocalScale) = (new(0, Ground, 0), new(Far));

    public Task StepBack(float seconds) => Show(Ground, Far, seconds);

    /// <summary>Comes near, or moves on, until this floor is before the child.</summary>
    public Task GoTo(int floor, float seconds) => Show(WindowsAt - ((floor + 0.5f) * FloorHeight), 1, seconds);

    private Task Show(float y, float size, float seconds)
    {
        Node.ScaleTo(size, seconds).Ease(Ease.InOutQuad);
        return Node.MoveLocalYTo(y, seconds).Ease(Ease.InOutQuad).Finished(Lifetime.Token);
    }

    private static Picture Wall(Color color) => Picture.Draw($"wall {color}", Width, FloorHeight, p =>
    {
        p.Fill(Craft.Box(0, 0, Width, FloorHeight), color);
        for (var i = 0; i < 30; i++)
            p.Fill(Craft.Box((i * 397 % 2200) - 1100, (i * 173 % 860) - 400, 74, 30, 8), color.Darker(0.07f));
        p.Fill(Craft.Box(0, (-FloorHeight / 2) + 24, Width, 48), Colors.Cream);
        p.Fill(Craft.Box(0, (-FloorHeight / 2) + 6, Width, 12), Colors.Cream.Darker(0.15f));
    });

    private static readonly Picture s_roof = Picture.Draw("roof of a tall house", Width + 300, 620, static p =>
    {
        p.Solid(Craft.Box(620, 120, 200, 330, 14), Color.Rgb(0xC77B5A), 14);
        p.Solid(Shape.Rounded(70, new(-1340, -300), new(-760, 290), new(760, 290), new(1340, -300)), Colors.Red, 40);
    });
}

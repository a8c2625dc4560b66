/*
 * Makes a crate whose ten fruits exist from the start but are switched off, so that filling it
 * means showing them one at a time. Add builds the node and its pictures, OnCreate hides the
 * fruits, and Fill brings back the one asked for.
 */
namespace Tovana.Contents.Math.MN607;

/// <summary>A box with room for ten fruits.</summary>
public sealed class MN607_FruitBox : LoosePiece
{
    public const float Width = 262, Height = 132;
    private const int Fruits = 10;
    private const float Cell = 47;

    public Node[] fruits = [];

    public static MN607_FruitBox Add(Node parent, string fruit, Vector2 at, int order)
    {
        var node = new Node("box", parent) { LocalPosition = new(at, 0) };
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        node.Picture(s_crate, Vector2.Zero);
        node.Area(new(Width, Height));
        // Here the inner at is a fruit's place within the box, not the parameter.
        return node.Add<MN607_FruitBox>(own => own.fruits = [.. Arrange.Rows(Fruits, 2, new(Cell, Cell)).Select(at => node.Picture(Pictures.Get(fruit), at + new Vector2(0, 6), Cell, order: 1).Node)]);
    }

    /// <summary>Another fruit pops into it.</summary>
    public void Fill(int index)
    {
        // Takes an index from 0 to 9; others throw.
        fruits[index].IsSwitchedOn = true;
        Staticfunction_Fennik.ShowTweenZeroDavi(fruits[index], 1.3f, 0.4f);
    }

    protected override float SecondsHome => 0.3f;

    protected override void OnCreate()
    {
        base.OnCreate();
        // Needs fruits to be set already: with the empty array nothing would be hidden.
        Staticfunction_Fennik.DeactiveList(fruits);
    }

    /// <summary>
    /// Leaves 9 units around the box on each side, so it must grow along with Width and Height.
    /// </summary>
    private static readonly Picture s_crate = Picture.Draw("crate", 280, 150, static p =>
    {
        var wood = Color.Rgb(0xD9A066);
        p.Lift(Craft.Box(0, 0, Width, Height, 14), 5);
        p.Solid(Craft.Box(0, 0, Width, Height, 14), wood, 14);
        p.Fill(Craft.Box(0, 7, Width - 20, Height - 34, 8), wood.Darker(0.45f));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Circle(new(side * 118, -54), 4), wood.Darker(0.4f));
    });
}

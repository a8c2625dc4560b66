/*
 * Builds the telescope view that E1061_ShipSearch opens near the end of a way. Add stacks a film,
 * the frame and the round sight, then puts the animal and its waste on top, both masked to the
 * glass. The view comes back switched off, and LookAround turns it on.
 */
namespace Tovana.Contents.Exp.E1061;

/// <summary>What one sees through a telescope: a round piece of the world, and somebody who needs help there.</summary>
internal static class Spyglass
{
    private const float Size = 760, Glass = 690;
    private const int Order = 800, Inside = 10;

    /// <param name="place">Where somebody is.</param>
    /// <param name="at">Where the animal stands or swims in the glass.</param>
    public static (Node View, SkeletonRenderer Animal) Add(Node stage, CaughtAnimal caught, Backdrop place, Vector2 at, float size)
    {
        var node = new Node("telescope", stage);
        node.Add<AtEdge>();
        var view = new Node("view", node) { IsSwitchedOn = false };
        // The orders given below count only within this group, which as a whole stands at 800.
        view.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, Order));
        view.Picture(OverFilms.Dusk, default);
        view.Picture(s_frame, default, order: 1);
        view.Picture(Sight(place), default, order: 2);
        view.Add<SpriteMask>(static mask => mask.Sprite = new Sprite(s_glass));
        var (animal, waste) = caught.AddTo(view, at, size, Inside);
        (animal.Masking, waste.Masking) = (Masking.Inside, Masking.Inside);
        view.Area(new(Glass));
        return (view, animal);
    }

    /// <summary>
    /// The backdrop keeps its full size around the middle, so the circle shows just the central
    /// part of it, 690 across.
    /// </summary>
    private static Picture Sight(Backdrop place) => Picture.Draw($"{place.Name} {place.Daytime} through a telescope", Glass, Glass, p =>
        p.Within(Shape.Circle(Glass / 2), p => p.Draw(place.ToPicture(), Rect.Around(default, new(Backdrop.Width, Backdrop.Height)))));

    private static readonly Picture s_glass = Picture.Draw("glass of a telescope", Glass, Glass, static p => p.Fill(Shape.Circle(Glass / 2), Color.White));

    private static readonly Picture s_frame = Picture.Draw("frame of a telescope", Size, Size, static p =>
    {
        p.Fill(Shape.Circle(Size / 2), Color.Rgb(0xB97A4B));
        // The radii are 380, 364 and, for the sight laid over them, 345, which leaves an outer
        // ring of 16 and a yellow one of 19.
        p.Fill(Shape.Circle((Size / 2) - 16), Colors.Yellow);
    });
}

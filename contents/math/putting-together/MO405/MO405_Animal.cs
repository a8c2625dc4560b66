/*
 * Holds one to three figures and their number sign under a single node, so that they are dragged
 * as one. Add builds the group, Act plays an animation on all its figures, and LineUp turns the
 * loose cluster into a row when MO405_Stage moves it into the pen.
 */
namespace Tovana.Contents.Math.MO405;

/// <summary>Some animals of one kind that the child carries as a group.</summary>
public sealed class MO405_Animal : LoosePiece
{
    /// <summary>
    /// Shorter than the 0.3 seconds in which the stage moves the group, so the row is formed before
    /// it arrives.
    /// </summary>
    private const float SpreadSeconds = 0.25f;

    private static readonly Vector2 s_room = new(205, 172), s_apart = new(150, 92);

    /// <summary>Two stand a little behind each other, too.</summary>
    private static readonly Vector2[] s_pair = [new(-66, 40), new(66, -40)];

    public AnimalType type = null!;
    public SkeletonRenderer[] spines = [];

    /// <summary>Says how many they are.</summary>
    public Node numberBg = null!;

    public static MO405_Animal Add(Node parent, AnimalType type, int count, Vector2 at, int order)
    {
        var group = new Node($"{count} {type.Name}", parent) { LocalPosition = new(at, 0) };
        group.Area(new(340, 300));
        // Two take the slanted places of s_pair; three are spread over Rows with 2, and a single
        // one with 1.
        var places = count == 2 ? s_pair : Arrange.Rows(count, count > 2 ? 2 : 1, s_apart);
        return group.Add<MO405_Animal>(own =>
        {
            own.type = type;
            // Draw wants the feet, so half the room's height is taken off each place. Later
            // figures get a higher order and cover earlier ones.
            own.spines = [.. places.Select((place, i) => type.Draw(group, place - new Vector2(0, s_room.Y / 2), s_room * type.Size, order + i))];
            foreach (var animal in own.spines)
                BrightEdge.Add(animal, group, isSeenInHand: false);
            own.numberBg = group.NumberSign(count, new(-124, 118), 88, order: order + 5).Node;
        });
    }

    public void Act(string animation, bool loop = false)
    {
        foreach (var animal in spines)
            if (loop)
                animal.State.Set(0, animation, loop: true);
            else
                animal.State.PlayOnce(animation);
    }

    /// <summary>They stand side by side, around their middle.</summary>
    public void LineUp(float apart)
    {
        // The sign belongs to the loose cluster and would be in the way of the row.
        numberBg.IsSwitchedOn = false;
        foreach (var (animal, place) in spines.Zip(Arrange.Row(spines.Length, apart)))
            animal.Node.MoveLocalTo(place, SpreadSeconds).Ease(Ease.OutBack);
    }
}

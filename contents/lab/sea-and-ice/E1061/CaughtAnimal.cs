namespace Tovana.Contents.Exp.E1061;

/// <summary>An animal of the sea, and what it is caught in.</summary>
/// <param name="Name">Its name among the animals.</param>
/// <param name="Waste">What somebody has thrown away.</param>
/// <param name="Bone">The part of the animal that is caught.</param>
/// <param name="At">Where the waste is, seen from there.</param>
/// <param name="Height">How high the waste is.</param>
/// <param name="Scratches">Where its body is sore.</param>
internal sealed record CaughtAnimal(string Name, Picture Waste, string Bone, Vector2 At, float Height, params IReadOnlyList<Vector2> Scratches)
{
    private const int Before = 10;

    public static CaughtAnimal Turtle { get; } = new("turtle", SeaWaste.Wrap, "torso", new(0, 6), 190, new(-62, 14), new(-2, 42), new(52, 8));

    public static CaughtAnimal Pelican { get; } = new("pelican", SeaWaste.Ring, "head", new(98, 24), 112, new(-58, 16), new(4, -24), new(58, 14));

    public static CaughtAnimal Dolphin { get; } = new("dolphin", SeaWaste.Net, "torso", new(-30, 6), 220, new(-112, 10), new(-46, 38), new(18, 6));

    /// <summary>Puts the animal into a scene, with the waste on it. It is sad about that.</summary>
    public (SkeletonRenderer Animal, SpriteRenderer Waste) AddTo(Node parent, Vector2 at, float size, int order)
    {
        var animal = parent.Figure(Animals.Get(Name), at, size, order);
        animal.Feel(Mood.Sad);
        return (animal, animal.Bone(Bone).Picture(Waste, At, Height, order + Before));
    }
}

namespace Tovana.Contents.Math.MO405;

/// <summary>A kind of animal on the farm.</summary>
/// <param name="Sound">The key of how it sounds.</param>
/// <param name="Size">How large it is beside the others.</param>
public sealed record AnimalType(string Name, string Sound, float Size = 1)
{
    public static AnimalType Cow { get; } = new("cow", MO405_SoundKey.touchAnimal_1, Size: 1.35f);
    public static AnimalType BabyChicken { get; } = new("chick", MO405_SoundKey.touchAnimal_2);
    public static AnimalType Chicken { get; } = new("chicken", MO405_SoundKey.touchAnimal_3);
    public static AnimalType Dog { get; } = new("dog", MO405_SoundKey.touchAnimal_4);
    public static AnimalType Duck { get; } = new("duck", MO405_SoundKey.touchAnimal_5);
    public static AnimalType Pig { get; } = new("pig", MO405_SoundKey.touchAnimal_6);
    public static AnimalType Rabbit { get; } = new("rabbit", MO405_SoundKey.touchAnimal_7);
    public static AnimalType Sheep { get; } = new("sheep", MO405_SoundKey.touchAnimal_8);

    /// <summary>One that stands there, as large as there is room.</summary>
    public SkeletonRenderer Draw(Node parent, Vector2 feet, Vector2 room, int order)
    {
        var figure = Animals.Get(Name);
        return parent.Figure(figure, feet, MathF.Min(room.X / figure.Bounds.Width, room.Y / figure.Bounds.Height), order);
    }
}

namespace Tovana.Stock;

/// <summary>How an animal acts, on however many feet.</summary>
internal sealed class AnimalActing(MovementBuilder move, Animal animal, string[] feet) : Acting<AnimalActing>(move, animal.Spring, feet)
{
    /// <summary>High above the ground there is no shadow.</summary>
    public AnimalActing InAir() => With(Movement.Fade("shadow", (0, 0)));

    /// <summary>Swings something to and fro, a whole number of times.</summary>
    public AnimalActing Wag(string bone, float degrees, int times, float rest = 0) => Movement.HasBone(bone)
        ? Turn(bone, [.. Enumerable.Range(0, (times * 2) + 1).Select(i => new MotionKey(i / (times * 2f), rest + (i % 2 == 0 ? -degrees : degrees)))])
        : this;
}

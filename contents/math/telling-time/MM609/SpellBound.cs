namespace Tovana.Contents.Math.MM609;

/// <summary>A child, and the animal that the witch makes of it. The animal still wears the child's clothes.</summary>
/// <param name="Voice">The effect that the animal is heard with.</param>
internal sealed record SpellBound(SkeletonData Child, SkeletonData Animal, string Voice)
{
    public const float Size = 1.1f;

    public static IReadOnlyList<SpellBound> All { get; } =
    [
        Make("boy", 0x4FA3E0, 0x8A5A34, "frog"),
        Make("girl", 0xE86A8C, 0x4A2F27, "cat"),
        Make("girl", 0x8F6BDB, 0xE0A23C, null),
        Make("boy", 0xF2A33C, 0x2F2630, "pig"),
    ];

    private static SpellBound Make(string child, uint shirt, uint hair, string? animal)
    {
        var (clothes, voice) = (Color.Rgb(shirt), animal ?? "chick");
        // There is no head of a chick among the guests.
        var look = animal is not null ? Guests.LookOf(animal) : new Look("", Color.Rgb(0xFFDF6B)) { Ears = Ears.Tuft, HasBeak = true, Build = new(Width: 1, Legs: 0.75f) };
        return new(
            Cast.Of(Guests.LookOf(child) with { Name = $"{child} {shirt:X}", Shirt = clothes, Hair = Color.Rgb(hair) }),
            Cast.Of(look with { Name = $"{voice} {shirt:X}", Shirt = clothes, Size = 0.92f }),
            voice);
    }
}

namespace Tovana.Contents.Exp;

/// <summary>A kind of animal on the farm.</summary>
/// <param name="Name">Its name in the stock.</param>
/// <param name="Height">How tall it is beside the others.</param>
/// <param name="Area">Where a finger finds it, seen from its feet.</param>
/// <param name="Habit">What it does now and then when nobody wants anything of it.</param>
/// <param name="Calls">What one hears of it.</param>
public sealed record FarmKind(string Name, float Height, Rect Area, string Habit, params IReadOnlyList<string> Calls)
{
    public static FarmKind Hen { get; } = new("chicken", 128, new(-80, -10, 160, 150), "eat", FarmAnimal_SoundKey.c0463_08_chicken, FarmAnimal_SoundKey.mo405_11_chicken02);

    public static FarmKind Horse { get; } = new("horse", 250, new(-130, -10, 280, 270), "eat", FarmAnimal_SoundKey.c0463_22_horsewhinny, FarmAnimal_SoundKey.ld408_02_horse_01);

    public static FarmKind Sheep { get; } = new("sheep", 180, new(-110, -10, 220, 200), "eat", FarmAnimal_SoundKey.mn409_04_sheep, FarmAnimal_SoundKey.ld408_03_sheep);

    public static FarmKind Cow { get; } = new("cow", 240, new(-150, -10, 310, 260), "eat", FarmAnimal_SoundKey.mn443_cow_1, FarmAnimal_SoundKey.mn443_cow_3);
}

namespace Tovana.Contents.Exp.E0463;

/// <summary>Horses and sheep from which the robot learns, and the cards that it sorts then.</summary>
internal static class AnimalCards
{
    public static IReadOnlyList<FarmCard> Lessons { get; } =
    [
        Lesson(FarmKind.Horse, "horse", E0463_SoundKey.kr_e0463_pam_15, E0463_SoundKey.HasBrownMane),
        Lesson(FarmKind.Horse, "grey horse", E0463_SoundKey.kr_e0463_pam_16, E0463_SoundKey.HasGreyMane),
        Lesson(FarmKind.Horse, "pony", E0463_SoundKey.kr_e0463_pam_17, E0463_SoundKey.IsPony),
        Lesson(FarmKind.Sheep, "sheep", E0463_SoundKey.kr_e0463_pam_18, E0463_SoundKey.HasWhiteWool),
        Lesson(FarmKind.Sheep, "black sheep", E0463_SoundKey.kr_e0463_pam_19, E0463_SoundKey.HasDarkWool),
        Lesson(FarmKind.Sheep, "ram", E0463_SoundKey.kr_e0463_pam_20, E0463_SoundKey.IsRam),
    ];

    /// <summary>Two of each kind. Two of the horses the robot has never seen.</summary>
    public static IReadOnlyList<FarmCard> Mixed { get; } =
    [
        Test(FarmKind.Hen, "brown hen", "eat", 0.45f, E0463_SoundKey.kr_E0463_pam_06, looksLeft: true),
        Test(FarmKind.Hen, "crested hen", "idle", 0, E0463_SoundKey.SecondHen),
        Test(FarmKind.Horse, "golden horse", "run", 0.3f, E0463_SoundKey.kr_E0463_pam_07),
        Test(FarmKind.Horse, "black horse", "eat", 0.4f, E0463_SoundKey.SecondHorse, looksLeft: true),
        Test(FarmKind.Sheep, "sheep", "eat", 0.4f, E0463_SoundKey.kr_E0463_pam_08),
        Test(FarmKind.Sheep, "black sheep", "jump", 0.4f, E0463_SoundKey.SecondSheep, looksLeft: true),
    ];

    private static FarmCard Lesson(FarmKind kind, string animal, string says, string reason) =>
        new(kind, FarmPhotos.Card(animal, Colors.Purple), says, reason);

    private static FarmCard Test(FarmKind kind, string animal, string act, float moment, string says, bool looksLeft = false) =>
        new(kind, FarmPhotos.Card(animal, Colors.Pink, act, moment, looksLeft), says);
}

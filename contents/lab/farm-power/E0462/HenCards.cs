namespace Tovana.Contents.Exp.E0462;

/// <summary>The cards from which the robot learns, and those with which it is tested.</summary>
internal static class HenCards
{
    /// <summary>They only stand there, so that one sees how different they are.</summary>
    public static IReadOnlyList<FarmCard> Lessons { get; } =
    [
        Lesson("chicken", E0462_SoundKey.kr_E0462_pam_01),
        Lesson("brown hen", E0462_SoundKey.kr_E0462_pam_01_2),
        Lesson("black hen", E0462_SoundKey.kr_E0462_pam_01_3),
        Lesson("speckled hen", E0462_SoundKey.kr_E0462_pam_01_4),
        Lesson("crested hen", E0462_SoundKey.kr_E0462_pam_01_5),
    ];

    /// <summary>Each hen does something that the robot hasn't seen yet.</summary>
    public static IReadOnlyList<FarmCard> Tests { get; } =
    [
        Test(FarmKind.Hen, "chicken", "eat", 0.45f, E0462_SoundKey.Pecks, looksLeft: true),
        Test(FarmKind.Hen, "brown hen", "sit", 0, E0462_SoundKey.SitsInStraw),
        Test(FarmKind.Hen, "black hen", "jump", 0.45f, E0462_SoundKey.Flaps, looksLeft: true),
        Test(FarmKind.Hen, "speckled hen", "sleep", 0.3f, E0462_SoundKey.Sleeps),
        Test(FarmKind.Hen, "crested hen", "run", 0.3f, E0462_SoundKey.Runs, looksLeft: true),
        Test(FarmKind.Horse, "horse", "idle", 0, E0462_SoundKey.HasMane),
        Test(FarmKind.Horse, "grey horse", "idle", 0, E0462_SoundKey.HasHooves, looksLeft: true),
        Test(FarmKind.Horse, "pony", "idle", 0, E0462_SoundKey.HasHairyTail),
        Test(FarmKind.Sheep, "sheep", "idle", 0, E0462_SoundKey.HasWool, looksLeft: true),
        Test(FarmKind.Sheep, "black sheep", "idle", 0, E0462_SoundKey.HasFourLegs),
        Test(FarmKind.Sheep, "ram", "idle", 0, E0462_SoundKey.HasHorns, looksLeft: true),
    ];

    private static FarmCard Lesson(string animal, string says) => new(FarmKind.Hen, FarmPhotos.Card(animal, Colors.Orange), says);

    private static FarmCard Test(FarmKind kind, string animal, string act, float moment, string says, bool looksLeft = false) =>
        new(kind, FarmPhotos.Card(animal, Colors.Blue, act, moment, looksLeft, inStraw: act is "sit" or "sleep"), says);
}

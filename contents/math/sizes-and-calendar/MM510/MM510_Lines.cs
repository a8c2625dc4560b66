namespace Tovana.Contents.Math.MM510;

/// <summary>What is said in each place: before the task, the task, to an animal that nobody looks for, and about the graph.</summary>
internal static class MM510_Lines
{
    public static (string Intro, string Task, string Wrong, string Analysis) Meadow { get; } =
        (MM510_SoundKey.NarLectureIntroduce, MM510_SoundKey.Task1, MM510_SoundKey.Wrong1, MM510_SoundKey.NarStage1Analysis);

    public static (string Intro, string Task, string Wrong, string Analysis) Sea { get; } = ("", MM510_SoundKey.Task2, MM510_SoundKey.Wrong2, MM510_SoundKey.NarStage2Analysis);

    public static (string Intro, string Task, string Wrong, string Analysis) Garden { get; } = ("", MM510_SoundKey.Task3, MM510_SoundKey.Wrong3, MM510_SoundKey.NarStage3Analysis);

    public static (string Intro, string Task, string Wrong, string Analysis) Park { get; } = ("", MM510_SoundKey.Task4, MM510_SoundKey.Wrong4, MM510_SoundKey.NarStage4Analysis);
}

namespace Tovana.Contents.Coding.C1164;

/// <summary>A pose, and the move of the dance that begins with it.</summary>
/// <param name="Animation">How it is danced.</param>
/// <param name="Moment">When one knows it best, for the picture on its block.</param>
/// <param name="Sign">Tells it apart from the others on its block.</param>
/// <param name="Known">What the robot says when it has learned it.</param>
internal sealed record DanceLesson(DanceMove Move, string Animation, float Moment, string Sign, PoseQuestion Question, string Known)
{
    public static IReadOnlyList<DanceLesson> All { get; } =
    [
        new(DanceMove.Jump, "jump", 0.45f, "up arrow", new(StandingPose.ArmsUp, C1164_SoundKey.task_up, C1164_SoundKey.right_up), C1164_SoundKey.kr_c0764_robot_know_1),
        new(DanceMove.Fly, "fly", 0.3f, "butterfly", new(StandingPose.ArmsOut, C1164_SoundKey.task_out, C1164_SoundKey.right_out), C1164_SoundKey.kr_c0764_robot_know_2),
        new(DanceMove.Disco, "dance", 0.5f, "musical notes", new(StandingPose.ArmUpAndHip, C1164_SoundKey.task_up_and_hip, C1164_SoundKey.right_up_and_hip), C1164_SoundKey.kr_c0764_robot_know_3),
        new(DanceMove.Wave, "greeting", 0.35f, "waving hand", new(StandingPose.HandsOnHips, C1164_SoundKey.task_hips, C1164_SoundKey.right_hips), C1164_SoundKey.kr_c0764_robot_know_4),
        new(DanceMove.Wow, "surprise", 0.4f, "red exclamation mark", new(StandingPose.HandsOnHead, C1164_SoundKey.task_head, C1164_SoundKey.right_head), C1164_SoundKey.kr_c0764_robot_know_5),
    ];

    public static DanceLesson Of(DanceMove move) => All.First(one => one.Move == move);
}

namespace Tovana.Contents.Coding.C0764;

/// <summary>The five poses, what is said of them, and what the robot says when it knows them.</summary>
internal static class Poses
{
    public static IReadOnlyList<(PoseQuestion Question, string Known)> All { get; } =
    [
        (new(StandingPose.ArmsUp, C0764_SoundKey.task_up, C0764_SoundKey.right_up), C0764_SoundKey.kr_c0764_robot_know_1),
        (new(StandingPose.ArmsOut, C0764_SoundKey.task_out, C0764_SoundKey.right_out), C0764_SoundKey.kr_c0764_robot_know_2),
        (new(StandingPose.ArmUpAndHip, C0764_SoundKey.task_up_and_hip, C0764_SoundKey.right_up_and_hip), C0764_SoundKey.kr_c0764_robot_know_3),
        (new(StandingPose.HandsOnHips, C0764_SoundKey.task_hips, C0764_SoundKey.right_hips), C0764_SoundKey.kr_c0764_robot_know_4),
        (new(StandingPose.HandsOnHead, C0764_SoundKey.task_head, C0764_SoundKey.right_head), C0764_SoundKey.kr_c0764_robot_know_5),
    ];
}

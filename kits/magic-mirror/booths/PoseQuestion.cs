namespace Tovana.Modules.Booths;

/// <summary>A pose of a game before a <see cref="PoseMirror"/>, and the keys of what is said about it.</summary>
/// <param name="Task">Asks the child to stand like this, and tells how.</param>
/// <param name="Right">Tells what is to be seen when it does.</param>
public sealed record PoseQuestion(StandingPose Pose, string Task, string Right);

namespace Tovana.Modules.Booths;

/// <summary>A pose of a game before a <see cref="PoseMirror"/>, and the keys of what is said about it.</summary>
/// <param name="Task">Asks a child before a camera to stand like this, and tells how.</param>
/// <param name="Right">Tells what is to be seen when somebody does.</param>
/// <param name="WhyNot">Tells what is different when a friend stands like this, and another pose was asked for.</param>
public sealed record PoseQuestion(StandingPose Pose, string Task, string Right, string WhyNot)
{
    /// <summary>Asks for the card of this pose, and doesn't tell what is on it.</summary>
    public string Search { get; init; } = "";
}

namespace Tovana.SchoolDebug.Robot;

/// <summary>A gesture of the robot, and what it takes hold of, when that is known.</summary>
public sealed record RobotTouch(Func<Task> Make, PointerTarget? Thing = null);

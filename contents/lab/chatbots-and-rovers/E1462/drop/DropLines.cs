namespace Tovana.Contents.Exp.E1462;

/// <summary>The keys of what is said at a test.</summary>
/// <param name="Task">What to do with the airbags.</param>
/// <param name="Full">When all of them are full.</param>
/// <param name="Lever">What the lever is for.</param>
/// <param name="Falls">When the rover falls.</param>
/// <param name="Bumps">When it hits the ground for the first time.</param>
public sealed record DropLines(string Task, string Full, string Lever, string Falls, string Bumps);

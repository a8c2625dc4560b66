namespace Tovana.Contents.Coding.C1164;

/// <summary>What the robot dances when it has learned a pose. The child's blocks are the same moves.</summary>
public enum DanceMove
{
    Jump,
    Fly,
    Disco,
    Wave,
    Wow,
}

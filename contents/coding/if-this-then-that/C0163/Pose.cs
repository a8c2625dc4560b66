namespace Tovana.Contents.Coding.C0163;

/// <summary>How a dinosaur rests.</summary>
public enum Pose
{
    Stands,
    Sits,
    Lies,
}

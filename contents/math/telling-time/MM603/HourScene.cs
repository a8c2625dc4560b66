namespace Tovana.Contents.Math.MM603;

/// <summary>What happens behind the window at an hour.</summary>
/// <param name="Hour">The key of the line that tells the hour.</param>
/// <param name="Line">The key of what the friend says, and then that of what is heard beside it.</param>
/// <param name="NoiseIsLast">Whether that is heard behind the words.</param>
public sealed record HourScene(Moment Moment, string Hour, string Line, string Noise, bool NoiseIsLast = false)
{
    /// <summary>Whether somebody only looks out of the window. Then one hears nothing but the window.</summary>
    public bool IsPeekaboo => Noise.Length == 0;
}

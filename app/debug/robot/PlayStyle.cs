namespace Tovana.SchoolDebug.Robot;

/// <summary>How the robot plays.</summary>
public enum PlayStyle
{
    /// <summary>As a child who has understood.</summary>
    Right,
    /// <summary>With a wrong answer now and then.</summary>
    WithMistakes,
    /// <summary>Touching whatever there is.</summary>
    AtRandom,
    /// <summary>Waiting in each stage until it is shown what to do.</summary>
    Hesitating,
    /// <summary>Touching in each stage what leads nowhere, until it is helped.</summary>
    Insisting,
    /// <summary>
    /// Waiting in each stage until it was helped, and touching something while it is helped once more. Then it goes a way of its own, where there is one. The
    /// first thing that it can carry it lets go on the way, again and again.
    /// </summary>
    Interrupting,
    /// <summary>With a finger that trembles at each tap, and takes whatever can be carried out of the picture first.</summary>
    Clumsy,
}

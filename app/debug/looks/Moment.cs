namespace Tovana.SchoolDebug.Looks;

/// <summary>Why a picture of a lecture was taken.</summary>
public enum Moment
{
    /// <summary>For the course of events.</summary>
    Course,
    /// <summary>The child may act, and hasn't yet.</summary>
    Turn,
    /// <summary>A waiting child is shown or told what to do.</summary>
    Help,
    /// <summary>Half a second after a touch that was no answer.</summary>
    Touch,
    /// <summary>Half a second after a right answer.</summary>
    Right,
    /// <summary>Half a second after a wrong answer.</summary>
    Wrong,
}

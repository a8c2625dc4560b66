namespace Tovana.Modules.Common.Plavo.Lecture.Coding.When;

/// <summary>What begins a script.</summary>
/// <param name="Event">In the lecture's own words.</param>
/// <param name="Look">What stands before the script.</param>
/// <param name="IsButton">Whether the child begins it with a touch. Otherwise the lecture tells when it happens.</param>
public sealed record ScriptStart(Enum Event, Picture Look, bool IsButton = false)
{
    /// <summary>A round button to play the script, in a colour that tells it from others.</summary>
    public static ScriptStart Button(Enum @event, Color color) => new(@event, Things.Button(Symbol.Play, color, 120), IsButton: true);
}

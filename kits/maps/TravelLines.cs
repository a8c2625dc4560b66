namespace Tovana.Modules.Maps;

/// <summary>The keys of what is said on a journey.</summary>
/// <param name="Task">Where to; the number follows.</param>
/// <param name="HowTo">That one steers with the arrows, and then taps the place.</param>
/// <param name="Reminder">Said to whoever hesitates; the number follows.</param>
/// <param name="Arrived">Said when the place with the number is reached.</param>
/// <param name="Done">Said when it is tapped; its number follows.</param>
/// <param name="Less">Said before the number of the neighbour that has less.</param>
/// <param name="More">Said before the number of the one that has more.</param>
/// <param name="End">The last words of a journey.</param>
/// <param name="Wish">Said before the task by whoever has a wish, if anybody has.</param>
/// <param name="There">Said before the line of the arrival, if anything is; the number follows.</param>
/// <param name="Known">Said when both neighbours are named, if anything is.</param>
public sealed record TravelLines(string Task, string HowTo, string Reminder, string Arrived, string Done, string Less, string More, string End, string Wish = "", string There = "", string Known = "");

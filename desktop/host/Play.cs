using Tovana.Common.Script.Global;

namespace Tovana.Desktop.Host;

/// <summary>One play of a lecture, as the app recorded it.</summary>
/// <param name="list">The list from which it was chosen.</param>
/// <param name="lecture">The lecture's number in the catalogue.</param>
/// <param name="time">When it ended, local time.</param>
/// <param name="progress">How it went.</param>
public sealed record Play(string list, int lecture, DateTime time, ContentProgress progress);

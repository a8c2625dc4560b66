namespace Tovana.Modules.Maps;

/// <summary>The keys of what is heard at a crossing.</summary>
/// <param name="Appear">The bubble with the question appears.</param>
/// <param name="Right">The right gate is tapped.</param>
/// <param name="Found">What the hero says when it opens, one line after the other from crossing to crossing.</param>
/// <param name="Wrong">Another gate is tapped.</param>
/// <param name="Closed">What the hero says then.</param>
/// <param name="Step">Each step of the hero.</param>
/// <param name="Open">The gate opens.</param>
/// <param name="Clear">The way is free.</param>
public sealed record CrossingSounds(string Appear, string Right, IReadOnlyList<string> Found, string Wrong, string Closed, string Step, string Open, string Clear);

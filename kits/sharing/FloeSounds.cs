namespace Tovana.Modules.Sharing;

/// <summary>The keys of what is heard on the ice besides the lines.</summary>
/// <param name="Taken">An animal is carried.</param>
/// <param name="Back">It goes back.</param>
/// <param name="Lies">It stands on the floe.</param>
/// <param name="Offer">The next one comes out of the cave.</param>
/// <param name="Full">All are there.</param>
/// <param name="Drift">The floes drift.</param>
/// <param name="Meet">They meet.</param>
/// <param name="Clear">The trip begins.</param>
public sealed record FloeSounds(string Taken, string Back, string Lies, string Offer, string Full, string Drift, string Meet, string Clear);

namespace Tovana.Contents.Exp.E1261;

/// <summary>The keys of what a turtle says while the band is dressed.</summary>
internal sealed record TurtleLines(string WantsCape, IReadOnlyList<string> LikesCape, string HasOne, string WantsInstrument, string LikesInstrument);

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>What parents set for all their children.</summary>
/// <param name="Language">The code of a language, "en-US" and the like.</param>
/// <param name="HasMusic">Whether music is heard; voices and effects always are.</param>
/// <param name="HasMobileContent">Whether content may come over a mobile network.</param>
public sealed record FamilySettings(string Language, bool HasMusic, bool HasMobileContent = true);

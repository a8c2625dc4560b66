namespace Tovana.Contents.Logic.LM401;

/// <summary>Somebody who may take the lift.</summary>
/// <param name="Greet">Said in the lift.</param>
/// <param name="Told">Said when the door opens again.</param>
/// <param name="Fail">Said when it was somebody else.</param>
public sealed record LM401_Passenger(SkeletonData Who, string Greet, string Told, string Fail);

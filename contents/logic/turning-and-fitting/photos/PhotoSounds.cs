namespace Tovana.Contents.Logic.Photos;

/// <summary>What is heard in all stages of a <see cref="PhotoStage"/>.</summary>
/// <param name="Intro">What the hero says of the photos, and at the end.</param>
/// <param name="Praise">For a right choice, one by chance.</param>
/// <param name="OnWall">For whoever touches the photo itself.</param>
public sealed record PhotoSounds(string Door, string Swing, string Intro, string End, string Choice, string Wrong, string Right, NumberedKeys Praise, string Cheer, string OnWall);

namespace Tovana.Contents.Coding.C1162;

/// <summary>Who leads through the show paints something for a singer.</summary>
public sealed class C1162_IntroStage : PaintingFilm;

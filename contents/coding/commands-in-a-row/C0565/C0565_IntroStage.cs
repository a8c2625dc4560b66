namespace Tovana.Contents.Coding.C0565;

/// <summary>A fairy paints something for her own dress.</summary>
public sealed class C0565_IntroStage : PaintingFilm;

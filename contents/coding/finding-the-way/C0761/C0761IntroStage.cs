namespace Tovana.Contents.Coding.C0761;

/// <summary>A designer shows how a drawing comes onto clothes.</summary>
public sealed class C0761IntroStage : PaintingFilm;

namespace Tovana.Contents.Logic.LM411;

/// <summary>Who dances where, from the left; who slips away, and among whom the child chooses.</summary>
public sealed record LM411_Round(Backdrop Where, Color Curtain, LM411_Friend[] Dancers, LM411_Friend[] Gone, LM411_Friend[] Others, string Look, string Question);

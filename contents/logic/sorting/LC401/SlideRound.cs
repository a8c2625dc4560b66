namespace Tovana.Contents.Logic.LC401;

/// <summary>Friends at a slide who have something in common.</summary>
/// <param name="Hi">What is said while they slide.</param>
/// <param name="Question">Tells who they are, and asks who belongs to them.</param>
/// <param name="Smile">Tells what they have in common.</param>
/// <param name="Others">Who doesn't belong to them.</param>
public sealed record SlideRound(Backdrop Where, Color Slide, string Hi, string Question, string Smile, SlideFriend[] Friends, SlideFriend Answer, params SlideFriend[] Others);

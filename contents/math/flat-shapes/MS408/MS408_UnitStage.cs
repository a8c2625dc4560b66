namespace Tovana.Contents.Math.MS408;

/// <summary>Those who wait on the slide, from the first one on, and what is said: before the task, as the task, and when all is over.</summary>
public sealed record MS408_UnitStage(string Opening, string Task, string Ending, LivingShape[] SlideShapes);

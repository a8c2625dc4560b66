namespace Tovana.Modules.Common.Wendo;

/// <summary>Something that happens whenever an animation comes to a moment, told in hundredths of its length.</summary>
public sealed record DrissoAnimationEvent(string animationName, float invokeMoment, Action call);

namespace Tovana.Modules.Common.BrovanBase;

/// <summary>Something that happens in the lecture when its film comes to this second.</summary>
public readonly record struct VideoPlayingEventGrop(double Time, Action EventAction);

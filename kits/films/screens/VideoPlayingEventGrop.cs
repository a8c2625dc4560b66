namespace Tovana.Modules.Common.BrovanBase;

/// <summary>Something that happens in the lecture at a moment of its film: the storyboard names it with <see cref="Storyboard.Cue"/>.</summary>
/// <param name="MayLack">Whether there are films without this moment.</param>
public readonly record struct VideoPlayingEventGrop(string Cue, Action EventAction, bool MayLack = false);

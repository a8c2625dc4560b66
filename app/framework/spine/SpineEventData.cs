namespace Tovana.Common.Script.BaseFramework.Spine;

/// <summary>Something that happens at a time within a named animation, once or in every round.</summary>
public readonly record struct SpineEventData(string animationName, float eventTime, bool loop, Action? callback);

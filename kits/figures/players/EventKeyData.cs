namespace Tovana.Modules.Common.Krunet;

/// <summary>A moment of an animation, in seconds: a foot touches the ground, say.</summary>
public sealed record EventKeyData(string animName, float keyFrame);

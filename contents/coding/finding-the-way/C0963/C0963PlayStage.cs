namespace Tovana.Contents.Coding.C0963;

/// <summary>The child lays a car's way to the turntable.</summary>
public sealed class C0963PlayStage : ShowPlayStage;

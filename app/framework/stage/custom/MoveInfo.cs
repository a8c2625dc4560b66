namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

/// <summary>What slides from stage to stage, and how far: to wherever the next one lies, unless it says otherwise.</summary>
public readonly record struct MoveInfo(Node target, Vector3? delta, float duration, Ease ease = Ease.Default);

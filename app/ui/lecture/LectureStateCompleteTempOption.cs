namespace Tovana.Common.Script.Manager.LectureState;

/// <summary>A celebration and how long it lasts.</summary>
public sealed class LectureStateCompleteTempOption
{
    public LectureStateCompleteTemp? temp { get; init; }

    /// <summary>In seconds.</summary>
    public float lifeTime { get; init; } = 4;
}

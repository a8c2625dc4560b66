namespace Tovana.Common.Script.Manager.SocialLectureDataCollector;

/// <summary>Shows points where they are seen.</summary>
public sealed class NoInterpolator : IPointInterpolator
{
    public void InitializePoints(List<Vector2> points) { }

    public Vector2 InterpolatePoint(int index, Vector2 newPosition) => newPosition;
}

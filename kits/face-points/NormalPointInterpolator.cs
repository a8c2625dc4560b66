namespace Tovana.Common.Script.Manager.SocialLectureDataCollector;

/// <summary>Lets points go half the way each time, so that they don't tremble.</summary>
public sealed class NormalPointInterpolator : IPointInterpolator
{
    private List<Vector2> _prevPoints = [];

    public void InitializePoints(List<Vector2> points) => _prevPoints = points;

    /// <summary>A point that wasn't there at the beginning starts where it is seen.</summary>
    public Vector2 InterpolatePoint(int index, Vector2 newPosition)
    {
        while (_prevPoints.Count <= index)
            _prevPoints.Add(newPosition);
        return _prevPoints[index] = Vector2.Lerp(_prevPoints[index], newPosition, 0.5f);
    }
}
